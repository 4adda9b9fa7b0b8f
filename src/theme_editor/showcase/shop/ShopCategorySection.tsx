import { TileStrip } from '../../../toolkit/layouts/TileStrip';
import { textStyle } from '../../../toolkit/theme/textStyle';
import './ShopCategorySection.css';
import { ShopProductTile } from './ShopProductTile';
import type { ShopProduct } from './shopProducts';

export interface ShopCategorySectionProps {
  title: string;
  products: readonly ShopProduct[];
}

/** The products of one kind, side by side. */
export const ShopCategorySection = ({ title, products }: ShopCategorySectionProps) =>
  products.length > 0 && (
    <section className="shop-category-section">
      <h2 style={textStyle('headlineSmall')}>{title}</h2>
      <TileStrip items={products} height={210} tileWidth={150} gap={24} firstGap={18}>
        {(product) => <ShopProductTile product={product} />}
      </TileStrip>
    </section>
  );
