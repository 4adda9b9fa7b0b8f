import { observer } from 'mobx-react-lite';
import { useAppModel } from '../../../app_context/useApp';
import { BlockStrip } from '../frame/BlockStrip';
import { productsOf } from '../goodsOf';
import type { BlockPreviewProps } from '../PreviewFamily';
import { ProductCard, roomAroundCards } from './ProductCard';

export const ProductScroll = observer(function ProductScroll({ block }: BlockPreviewProps) {
  return (
    <BlockStrip block={block} items={productsOf(block, useAppModel())} padding={roomAroundCards(block)}>
      {(product) => <ProductCard block={block} product={product} place="productInStrip" />}
    </BlockStrip>
  );
});
