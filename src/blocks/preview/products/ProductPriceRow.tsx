import { observer } from 'mobx-react-lite';
import { useAppModel } from '../../../app_context/useApp';
import type { Product } from '../../../model/product';
import type { Platform } from '../../../model/site';
import { htmlToPlainText } from '../../../platform/htmlToPlainText';
import './ProductPriceRow.css';

/** The current price of a product and, if that is a reduced one, the former price. */
function pricesOf(product: Product, platform: Platform) {
  const { on_sale, formattedPrice, formattedSalePrice, formattedRegularPrice } = product;
  if (platform === 'odoo') return [formattedPrice, formattedRegularPrice];
  return on_sale && formattedSalePrice ? [formattedSalePrice, formattedPrice] : splitPrice(formattedPrice);
}

/**
 * Separates the former price from the current one. "From <del>20 €</del> 15 €" without markup would read like two
 * prices.
 */
function splitPrice(price: string) {
  const [before = ''] = /<del\b.*?<\/del>/is.exec(price) ?? [];
  const rest = price.replace(before, '');
  return before && /\p{Nd}/u.test(htmlToPlainText(rest)) ? [rest, before] : [price, ''];
}

export const ProductPriceRow = observer(function ProductPriceRow({ product }: { product: Product }) {
  const { site } = useAppModel().currentSite;
  const [price, before] = pricesOf(product, site.type).map(htmlToPlainText);
  return (
    <div className="product-price">
      <strong>{price}</strong>
      {before && <s>{before}</s>}
    </div>
  );
});
