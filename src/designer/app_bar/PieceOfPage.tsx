import { SampleShop } from '../../blocks/editor/chooser/SampleShop';
import { BlockEditorContext } from '../../blocks/preview/BlockEditorContext';
import { BlockView } from '../../blocks/preview/BlockView';
import { newBlock } from '../../model/block';
import { boxInsets } from '../../model/boxInsets';

const categories = newBlock({
  blockType: 'categoryGrid',
  showTitle: false,
  headerAlign: 'none',
  // At the width of each preview these sizes give three pictures side by side, with the same room on both sides.
  maxCrossAxisExtent: 130,
  childWidth: 4,
  childHeight: 5,
  mainAxisSpacing: 12,
  crossAxisSpacing: 12,
  borderRadius: 12,
  blockPadding: boxInsets.make({ left: 4, right: 4 }),
});

/** Some of the shop's categories, as content that scrolls under an app bar. */
export const PieceOfPage = () => (
  <SampleShop>
    <BlockEditorContext value={null}>
      <BlockView block={categories} />
    </BlockEditorContext>
  </SampleShop>
);
