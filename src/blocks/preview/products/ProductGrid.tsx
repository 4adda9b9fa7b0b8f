import { observer } from 'mobx-react-lite';
import { useAppModel } from '../../../app_context/useApp';
import { BlockGrid } from '../frame/BlockGrid';
import { productsOf } from '../goodsOf';
import type { BlockPreviewProps } from '../PreviewFamily';
import { ProductCard } from './ProductCard';

export const ProductGrid = observer(function ProductGrid({ block }: BlockPreviewProps) {
  const place = block.horizontal ? 'productInSidewaysGrid' : 'productInGrid';
  return (
    <BlockGrid block={block} items={productsOf(block, useAppModel())}>
      {(product) => <ProductCard block={block} product={product} place={place} />}
    </BlockGrid>
  );
});
