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
  // These fields give the tiles one size at any width, so that a preview cuts off the second row.
  horizontal: true,
  crossAxisCount: 2,
  crossAxisSpacing: 16,
  childHeight: 272,
  childAspectRatio: 1.25,
  borderRadius: 12,
  blockPadding: boxInsets.make({ left: 16, top: 8, right: 16, bottom: 8 }),
});

/** Some of the shop's categories, as content that scrolls under an app bar. */
export const PieceOfPage = () => (
  <SampleShop>
    <BlockEditorContext value={null}>
      <BlockView block={categories} />
    </BlockEditorContext>
  </SampleShop>
);
