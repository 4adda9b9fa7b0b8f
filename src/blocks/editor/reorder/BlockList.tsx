import { observer } from 'mobx-react-lite';
import { ExchangeList } from '../../../editor_kit/lists/ExchangeList';
import { useRemove } from '../../../editor_kit/lists/useRemove';
import type { Block } from '../../../model/block';
import { Thumbnail } from '../../../toolkit/content/Thumbnail';
import { ListTile } from '../../../toolkit/controls/ListTile';
import { deleteAction, SlideRow } from '../../../toolkit/lists/SlideRow';
import { useBlockEditor } from '../../preview/BlockEditorContext';
import { linesOfBlock, nameOfBlock } from '../../preview/nameOfBlock';

/** Tells two blocks of one kind apart. */
const pictureOf = ({ children, products }: Block) =>
  children.find(({ image }) => image)?.image ?? products[0]?.images[0]?.src ?? '';

/** The blocks of a page by name, to put them in another order and to take some away. */
export const BlockList = observer(function BlockList({ blocks }: { blocks: Block[] }) {
  const remove = useRemove(blocks);
  const edit = useBlockEditor();
  return (
    <ExchangeList label="Blocks" items={blocks} nameOf={nameOfBlock}>
      {(block, index) => (
        <SlideRow actions={[deleteAction(() => remove(block))]}>
          <ListTile
            leading={<Thumbnail address={pictureOf(block)} placeholder={index} width={40} />}
            {...linesOfBlock(block)}
            onPress={edit && (() => edit(block))}
          />
        </SlideRow>
      )}
    </ExchangeList>
  );
});
