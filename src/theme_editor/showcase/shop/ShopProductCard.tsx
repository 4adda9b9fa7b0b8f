import { TapTarget } from '../../../toolkit/content/TapTarget';
import { useViews } from '../../../toolkit/navigation/useViews';
import { textStyle } from '../../../toolkit/theme/textStyle';
import { ShopProductImage } from './ShopPicture';
import { ShopPrice } from './ShopPrice';
import { ShopProductPage } from './ShopProductPage';
import './ShopProductCard.css';
import type { SampleProduct } from './sampleProducts';

export function ShopProductCard({ product }: { product: SampleProduct }) {
  const { openFrom } = useViews();
  const { name, price } = product;
  return (
    <TapTarget label={name} radius={14} onTap={(tile) => openFrom(tile, <ShopProductPage product={product} />)}>
      <div className="shop-product-card">
        <ShopProductImage product={product} />
        <h3 style={textStyle('titleSmall')}>{name}</h3>
        <ShopPrice price={price} />
      </div>
    </TapTarget>
  );
}
