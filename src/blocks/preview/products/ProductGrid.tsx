import { observer } from 'mobx-react-lite';
import { useAppModel } from '../../../app_context/useApp';
import { BlockGrid } from '../frame/BlockGrid';
import { productsOf } from '../goodsOf';
import type { BlockPreviewProps } from '../PreviewFamily';
import { longestTexts } from './GoodsTexts';
import { ProductCard } from './ProductCard';

export const ProductGrid = observer(function ProductGrid({ block }: BlockPreviewProps) {
  const products = productsOf(block, useAppModel());
  const longest = longestTexts(products);
  const place = block.horizontal ? 'productInSidewaysGrid' : 'productInGrid';
  return (
    <BlockGrid block={block} items={products}>
      {(product) => <ProductCard block={block} product={product} longest={longest} place={place} />}
    </BlockGrid>
  );
});
