import { observer } from 'mobx-react-lite';
import { useAppModel } from '../../app_context/useApp';
import { editorIcon } from '../../catalogues/icons/editorIcons';
import type { Panel } from '../../editor_kit/Panel';
import { PanelRows } from '../../editor_kit/PanelRows';
import type { Block } from '../../model/block';
import type { SavedDocument } from '../../model/documents/SavedDocument';
import { Page } from '../../toolkit/navigation/Page';
import { ReorderBlocksPage } from './reorder/ReorderBlocksPage';

const tools: Panel<SavedDocument<Block[]>> = [
  {
    control: 'page',
    label: 'Reorder',
    icon: editorIcon('reorder'),
    open: ({ content }, { open }) => open(<ReorderBlocksPage blocks={content} />),
    when: ({ content }) => content.length > 0,
  },
];

/** What can be done with the home page as a whole. */
export const HomeBlocksMenuPage = observer(function HomeBlocksMenuPage() {
  return (
    <Page isNarrow title="Menu">
      <PanelRows panel={tools} record={useAppModel().design.homePage} />
    </Page>
  );
});
