import { observer } from 'mobx-react-lite';
import { useAppModel } from '../../../app_context/useApp';
import { BlockStrip } from '../frame/BlockStrip';
import { productsOf } from '../goodsOf';
import type { BlockPreviewProps } from '../PreviewFamily';
import { longestTexts } from './GoodsTexts';
import { ProductCard, roomAroundCards } from './ProductCard';

export const ProductScroll = observer(function ProductScroll({ block }: BlockPreviewProps) {
  const products = productsOf(block, useAppModel());
  const longest = longestTexts(products);
  return (
    <BlockStrip block={block} items={products} padding={roomAroundCards(block)}>
      {(product) => <ProductCard block={block} product={product} longest={longest} place="productInStrip" />}
    </BlockStrip>
  );
});
