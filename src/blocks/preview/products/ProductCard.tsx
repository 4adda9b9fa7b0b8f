import { observer } from 'mobx-react-lite';
import type { Block } from '../../../model/block';
import type { Product } from '../../../model/product';
import { htmlToPlainText } from '../../../platform/htmlToPlainText';
import { ClampedText } from '../../../toolkit/content/ClampedText';
import { BlockCard } from '../frame/BlockCard';
import './ProductCard.css';
import { ProductPicture } from './ProductPicture';
import { ProductPriceRow } from './ProductPriceRow';
import { RatingRow } from './RatingRow';

/** The card of a product where products stand side by side. */
export const ProductCard = observer(function ProductCard({ block, product }: { block: Block; product: Product }) {
  return (
    <BlockCard block={block} color="var(--card)">
      <div className="product-card-picture">
        <ProductPicture product={product} />
      </div>
      <div className="product-card-texts">
        <ClampedText lines={2} style={{ font: 'var(--title-small)' }}>
          {htmlToPlainText(product.name ?? '')}
        </ClampedText>
        {product.description && (
          <ClampedText lines={2} style={{ color: 'var(--body-small-color)', fontSize: 12 }}>
            {htmlToPlainText(product.description)}
          </ClampedText>
        )}
        <RatingRow rating={product.average_rating} count={product.rating_count} />
        <ProductPriceRow product={product} />
      </div>
    </BlockCard>
  );
});
