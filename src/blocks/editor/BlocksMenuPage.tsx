import { observer } from 'mobx-react-lite';
import { editorIcon } from '../../catalogues/icons/editorIcons';
import { PageTile } from '../../editor_kit/PageTile';
import type { Block } from '../../model/block';
import { Page } from '../../toolkit/navigation/Page';
import { useViews } from '../../toolkit/navigation/useViews';
import { ReorderBlocksPage } from './reorder/ReorderBlocksPage';

/** What can be done with all blocks of a page. */
export const BlocksMenuPage = observer(function BlocksMenuPage({ blocks }: { blocks: Block[] }) {
  const { open } = useViews();
  const reorder = () => open(<ReorderBlocksPage blocks={blocks} />);
  return (
    <Page isNarrow title="Menu">
      {blocks.length > 0 && <PageTile label="Reorder" icon={editorIcon('reorder')} onPress={reorder} />}
    </Page>
  );
});
