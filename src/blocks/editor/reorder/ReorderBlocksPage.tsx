import { observer } from 'mobx-react-lite';
import type { Block } from '../../../model/block';
import { ListTile } from '../../../toolkit/controls/ListTile';
import { deleteAction, SlideRow } from '../../../toolkit/lists/SlideRow';
import { Page } from '../../../toolkit/navigation/Page';
import { linesOfBlock, nameOfBlock } from '../../preview/nameOfBlock';
import { useRemove } from '../useRemove';
import { ExchangeList } from './ExchangeList';

/** Puts the blocks of a page in another order, and takes some away. */
export const ReorderBlocksPage = observer(function ReorderBlocksPage({ blocks }: { blocks: Block[] }) {
  const remove = useRemove(blocks);
  return (
    <Page isNarrow title="Reorder">
      <ExchangeList label="Blocks" items={blocks} nameOf={nameOfBlock}>
        {(block, index) => (
          <SlideRow actions={[deleteAction(() => remove(block))]}>
            <ListTile leading={String(index)} {...linesOfBlock(block)} />
          </SlideRow>
        )}
      </ExchangeList>
    </Page>
  );
});
