import { observer } from 'mobx-react-lite';
import { editorIcon } from '../../catalogues/icons/editorIcons';
import type { Panel } from '../../editor_kit/Panel';
import { PanelRows } from '../../editor_kit/PanelRows';
import type { StoreBootstrap } from '../../model/storeBootstrap';
import { Page } from '../../toolkit/navigation/Page';
import { useAppModel } from '../preview/AppContext';
import { ReorderBlocksPage } from './reorder/ReorderBlocksPage';

const tools: Panel<StoreBootstrap> = [
  {
    control: 'page',
    label: 'Reorder',
    icon: editorIcon('reorder'),
    open: ({ blocks }, { open }) => open(<ReorderBlocksPage blocks={blocks} />),
    when: ({ blocks }) => blocks.length > 0,
  },
];

/** What can be done with the home page as a whole. */
export const HomeBlocksMenuPage = observer(function HomeBlocksMenuPage() {
  return (
    <Page isNarrow title="Menu">
      <PanelRows panel={tools} record={useAppModel().bootstrap} />
    </Page>
  );
});
