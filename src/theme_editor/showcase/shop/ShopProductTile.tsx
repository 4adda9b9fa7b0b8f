import { TapTarget } from '../../../toolkit/content/TapTarget';
import { useViews } from '../../../toolkit/navigation/useViews';
import { textStyle } from '../../../toolkit/theme/textStyle';
import { ShopPrice } from './ShopPrice';
import { ShopProductImage } from './ShopProductImage';
import { ShopProductPage } from './ShopProductPage';
import './ShopProductTile.css';
import type { ShopProduct } from './shopProducts';

export function ShopProductTile({ product }: { product: ShopProduct }) {
  const { openFrom } = useViews();
  const { name, price } = product;
  return (
    <TapTarget label={name} radius={14} onTap={(tile) => openFrom(tile, <ShopProductPage product={product} />)}>
      <div className="shop-product-tile">
        <ShopProductImage product={product} />
        <h3 style={textStyle('titleSmall')}>{name}</h3>
        <ShopPrice price={price} />
      </div>
    </TapTarget>
  );
}
