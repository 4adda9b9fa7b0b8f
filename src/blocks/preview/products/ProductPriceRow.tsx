import { observer } from 'mobx-react-lite';
import { useAppModel } from '../../../app_context/useApp';
import type { Product } from '../../../model/product';
import type { Platform } from '../../../model/site';
import { htmlToPlainText } from '../../../platform/htmlToPlainText';
import './ProductPriceRow.css';

/** What a product costs and, when that was lowered, what it cost before. */
function pricesOf(product: Product, platform: Platform) {
  const { on_sale, formattedPrice, formattedSalePrice, formattedRegularPrice } = product;
  if (platform === 'odoo') return [formattedPrice, formattedRegularPrice];
  return on_sale && formattedSalePrice ? [formattedSalePrice, formattedPrice] : [formattedPrice, ''];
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
