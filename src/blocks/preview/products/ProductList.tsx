import { observer } from 'mobx-react-lite';
import { useAppModel } from '../../../app_context/useApp';
import { BlockTiles } from '../frame/BlockRows';
import { productsOf } from '../goodsOf';
import type { BlockPreviewProps } from '../PreviewFamily';
import { GoodsTile } from './GoodsTile';
import { ProductPicture } from './ProductPicture';
import { ProductPriceRow } from './ProductPriceRow';

export const ProductList = observer(function ProductList({ block }: BlockPreviewProps) {
  return (
    <BlockTiles block={block} items={productsOf(block, useAppModel())}>
      {(product) => (
        <GoodsTile block={block} goods={product} place="productInList" picture={<ProductPicture product={product} />}>
          <ProductPriceRow product={product} />
        </GoodsTile>
      )}
    </BlockTiles>
  );
});
