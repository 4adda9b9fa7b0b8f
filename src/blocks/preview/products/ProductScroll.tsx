import { observer } from 'mobx-react-lite';
import { useAppModel } from '../../../app_context/useApp';
import { BlockStrip } from '../frame/BlockStrip';
import { PlainBlock } from '../PlainBlock';
import type { BlockPreviewProps } from '../PreviewFamily';
import { ProductCard } from './ProductCard';
import { productsOf } from './productsOf';

export const ProductScroll = observer(function ProductScroll({ block }: BlockPreviewProps) {
  const products = productsOf(block, useAppModel());
  if (products.length === 0) return <PlainBlock block={block} />;
  const gap = block.mainAxisSpacing;
  return (
    <BlockStrip block={block} items={products} padding={{ top: block.headerAlign === 'none' ? gap : 0, bottom: gap }}>
      {(product) => <ProductCard block={block} product={product} />}
    </BlockStrip>
  );
});
