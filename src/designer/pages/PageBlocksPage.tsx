import { observer } from 'mobx-react-lite';
import { addBlock, BlockList } from '../../blocks/editor/openEditors';
import { ReorderBlocksPage } from '../../blocks/editor/reorder/ReorderBlocksPage';
import { BlocksCanvas } from '../../blocks/preview/BlocksCanvas';
import { editorIcon } from '../../catalogues/icons/editorIcons';
import { PreviewedPage } from '../../editor_kit/PreviewedPage';
import type { AppPage } from '../../model/pages';
import { IconButton } from '../../toolkit/controls/IconButton';
import { useMediaQuery, wideWindow } from '../../toolkit/layouts/useMediaQuery';
import { useViews } from '../../toolkit/navigation/useViews';
import { OwnBlocks } from './OwnBlocks';

/** Where the blocks of a page are added, changed and put in order. */
export const PageBlocksPage = observer(function PageBlocksPage({ page }: { page: AppPage }) {
  const { open } = useViews();
  const isWide = useMediaQuery(wideWindow);
  const { blocks } = page;
  const reorder = () =>
    open(
      <OwnBlocks blocks={blocks}>
        <ReorderBlocksPage blocks={blocks} />
      </OwnBlocks>,
    );
  return (
    <OwnBlocks blocks={blocks}>
      <PreviewedPage
        title="Blocks"
        actions={
          !isWide && blocks.length > 0 && <IconButton label="Reorder" icon={editorIcon('reorder')} onPress={reorder} />
        }
        preview={<BlocksCanvas blocks={blocks} addBlock={(views) => addBlock(views, () => page.blocks)} />}
      >
        {isWide && <BlockList blocks={blocks} />}
      </PreviewedPage>
    </OwnBlocks>
  );
});
