import { observer } from 'mobx-react-lite';
import { useApp } from '../../app_context/useApp';
import { editorIcon } from '../../catalogues/icons/editorIcons';
import { NamedIconButton } from '../../editor_kit/NamedIconButton';
import type { AppPage } from '../../model/pages';
import { useViews } from '../../toolkit/navigation/useViews';
import { PageBlocksMenuPage } from '../templates/BlocksMenuPage';
import { AppPageScreen } from './AppPageScreen';
import { BlocksPage } from './BlocksPage';
import { TemplatesButton } from './TemplatesButton';

export const PageBlocksPage = ({ page }: { page: AppPage }) => (
  <BlocksPage
    title="Blocks"
    page={page}
    actions={<MenuButton page={page} />}
    otherBeginning={<TemplatesButton page={page} />}
    screen={(blocks) => <AppPageScreen page={page}>{blocks}</AppPageScreen>}
  />
);

/**
 * A component of its own, because `useViews` has to be called within the bar's `actions` to open pages beside the
 * phone.
 */
const MenuButton = observer(function MenuButton({ page }: { page: AppPage }) {
  const { open } = useViews();
  const { templates } = useApp().services;
  if (!templates && page.blocks.length === 0) return null;
  return (
    <NamedIconButton
      label="Menu"
      icon={editorIcon('more_vert')}
      onPress={() => open(<PageBlocksMenuPage page={page} />)}
    />
  );
});
