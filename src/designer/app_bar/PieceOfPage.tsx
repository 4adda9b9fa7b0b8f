import { SampleShop } from '../../blocks/editor/chooser/SampleShop';
import { BlockEditorContext } from '../../blocks/preview/BlockEditorContext';
import { BlockView } from '../../blocks/preview/BlockView';
import { newBlock } from '../../model/block';
import { boxInsets } from '../../model/boxInsets';

const categories = newBlock({
  blockType: 'categoryGrid',
  style: 'STYLE2',
  showTitle: false,
  headerAlign: 'none',
  // Tiles of one size at any width: in a preview the second row waits below the edge.
  horizontal: true,
  crossAxisCount: 2,
  crossAxisSpacing: 16,
  childHeight: 272,
  childAspectRatio: 1.25,
  borderRadius: 12,
  blockPadding: boxInsets.make({ left: 16, top: 8, right: 16, bottom: 8 }),
});

/** Something of the shop to scroll under a bar. */
export const PieceOfPage = () => (
  <SampleShop>
    <BlockEditorContext value={null}>
      <BlockView block={categories} />
    </BlockEditorContext>
  </SampleShop>
);
