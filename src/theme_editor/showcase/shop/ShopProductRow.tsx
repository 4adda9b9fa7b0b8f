import { TileStrip } from '../../../toolkit/layouts/TileStrip';
import { textStyle } from '../../../toolkit/theme/textStyle';
import './ShopProductRow.css';
import { ShopProductCard } from './ShopProductCard';
import type { SampleProduct } from './sampleProducts';

export interface ShopProductRowProps {
  title: string;
  products: readonly SampleProduct[];
}

export const ShopProductRow = ({ title, products }: ShopProductRowProps) =>
  products.length > 0 && (
    <section className="shop-product-row">
      <h2 style={textStyle('headlineSmall')}>{title}</h2>
      <TileStrip items={products} height={210} tileWidth={150} gap={24} firstGap={18}>
        {(product) => <ShopProductCard product={product} />}
      </TileStrip>
    </section>
  );
