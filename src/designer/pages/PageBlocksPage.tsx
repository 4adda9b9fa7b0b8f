import { observer } from 'mobx-react-lite';
import { useApp } from '../../app_context/useApp';
import { addBlock, BlockList } from '../../blocks/editor/openEditors';
import { BlocksCanvas } from '../../blocks/preview/BlocksCanvas';
import { editorIcon } from '../../catalogues/icons/editorIcons';
import { PreviewedPage } from '../../editor_kit/PreviewedPage';
import type { AppPage } from '../../model/pages';
import { IconButton } from '../../toolkit/controls/IconButton';
import { useMediaQuery, wideWindow } from '../../toolkit/layouts/useMediaQuery';
import { useViews } from '../../toolkit/navigation/useViews';
import { PageBlocksMenuPage } from '../templates/BlocksMenuPage';
import { DesignedScreen } from './DesignedScreen';
import { OwnBlocks } from './OwnBlocks';

/** Where the blocks of a page are added, changed and put in order. */
export const PageBlocksPage = observer(function PageBlocksPage({ page }: { page: AppPage }) {
  const isWide = useMediaQuery(wideWindow);
  const { blocks } = page;
  return (
    <OwnBlocks blocks={blocks}>
      <PreviewedPage
        title="Blocks"
        actions={<MenuButton page={page} />}
        preview={
          <DesignedScreen page={page}>
            <BlocksCanvas blocks={blocks} addBlock={(views) => addBlock(views, () => page.blocks)} />
          </DesignedScreen>
        }
      >
        {isWide && <BlockList blocks={blocks} />}
      </PreviewedPage>
    </OwnBlocks>
  );
});

/** Among the bar's buttons, so that its page stands beside the phone. */
const MenuButton = observer(function MenuButton({ page }: { page: AppPage }) {
  const { open } = useViews();
  const { templates } = useApp().services;
  if (!templates && page.blocks.length === 0) return null;
  return (
    <IconButton label="Menu" icon={editorIcon('reorder')} onPress={() => open(<PageBlocksMenuPage page={page} />)} />
  );
});
