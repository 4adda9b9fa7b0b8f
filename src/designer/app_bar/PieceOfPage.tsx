import { SampleShop } from '../../blocks/editor/chooser/SampleShop';
import { BlockEditorContext } from '../../blocks/preview/BlockEditorContext';
import { BlockView } from '../../blocks/preview/BlockView';
import { newBlock } from '../../model/block';

const categories = newBlock({
  blockType: 'categoryGrid',
  style: 'STYLE2',
  showTitle: false,
  headerAlign: 'none',
  maxCrossAxisExtent: 130,
  childHeight: 250,
  borderRadius: 12,
});

/** Something of the shop to scroll under a bar. */
export const PieceOfPage = () => (
  <SampleShop>
    <BlockEditorContext value={null}>
      <BlockView block={categories} />
    </BlockEditorContext>
  </SampleShop>
);
