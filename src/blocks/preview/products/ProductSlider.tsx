import { observer } from 'mobx-react-lite';
import { useAppModel } from '../../../app_context/useApp';
import { paddingOf } from '../../../toolkit/layouts/sizes';
import { productsOf } from '../goodsOf';
import type { BlockPreviewProps } from '../PreviewFamily';
import { BlockSlider } from '../sliders/BlockSlider';
import { longestTexts } from './GoodsTexts';
import { ProductCard, roomAroundCards } from './ProductCard';

export const ProductSlider = observer(function ProductSlider({ block }: BlockPreviewProps) {
  const products = productsOf(block, useAppModel());
  const longest = longestTexts(products);
  // Each card has half of the gap on both sides: the slider goes round, so no card is the first or the last.
  const side = block.mainAxisSpacing / 2;
  const margin = paddingOf({ ...roomAroundCards(block), left: side, right: side });
  return (
    <BlockSlider block={block} items={products} viewportFraction={0.5} marks={null}>
      {(product) => (
        <ProductCard block={block} product={product} longest={longest} place="productInSlider" style={{ margin }} />
      )}
    </BlockSlider>
  );
});
