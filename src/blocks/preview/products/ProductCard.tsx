import { observer } from 'mobx-react-lite';
import type { Block } from '../../../model/block';
import type { Product } from '../../../model/product';
import { GoodsCard, type GoodsCardProps } from './GoodsCard';
import { ProductPicture } from './ProductPicture';
import { ProductPriceRow } from './ProductPriceRow';

interface ProductCardProps extends Pick<GoodsCardProps, 'block' | 'place' | 'longest' | 'style'> {
  product: Product;
}

export const ProductCard = observer(function ProductCard({ product, ...card }: ProductCardProps) {
  return (
    <GoodsCard
      {...card}
      goods={product}
      picture={<ProductPicture product={product} />}
      isBoxed={card.place !== 'productInGrid'}
    >
      <ProductPriceRow product={product} />
    </GoodsCard>
  );
});

/** The room above and below product cards that stand side by side. */
export const roomAroundCards = ({ headerAlign, mainAxisSpacing: gap }: Block) => ({
  top: headerAlign === 'none' ? gap : 0,
  bottom: gap,
});
