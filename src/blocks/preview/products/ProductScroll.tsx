import { observer } from 'mobx-react-lite';
import { useAppModel } from '../../../app_context/useApp';
import { BlockStrip } from '../frame/BlockStrip';
import { productsOf } from '../goodsOf';
import type { BlockPreviewProps } from '../PreviewFamily';
import { ProductCard } from './ProductCard';

export const ProductScroll = observer(function ProductScroll({ block }: BlockPreviewProps) {
  const gap = block.mainAxisSpacing;
  return (
    <BlockStrip
      block={block}
      items={productsOf(block, useAppModel())}
      padding={{ top: block.headerAlign === 'none' ? gap : 0, bottom: gap }}
    >
      {(product) => <ProductCard block={block} product={product} />}
    </BlockStrip>
  );
});
