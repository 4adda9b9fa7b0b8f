/*
 * Shows the products of one category, with a row for each kind. The products are filtered by
 * category first and then by kind, and the rows follow the order of the category's kinds.
 */
import { TileStrip } from '../../../toolkit/layouts/TileStrip';
import { Page } from '../../../toolkit/navigation/Page';
import { textStyle } from '../../../toolkit/theme/textStyle';
import { ShopCartButton } from './ShopCartButton';
import { ShopProductCard } from './ShopProductCard';
import { type SampleCategory, type SampleProduct, sampleProducts } from './sampleProducts';
import './ShopCategoryPage.css';

interface ShopProductRowProps {
  title: string;
  products: readonly SampleProduct[];
}

/**
 * A kind without products gives false, which React renders as nothing, so no lone heading appears.
 */
const ShopProductRow = ({ title, products }: ShopProductRowProps) =>
  products.length > 0 && (
    <section className="shop-product-row">
      <h2 style={textStyle('headlineSmall')}>{title}</h2>
      <TileStrip items={products} height={210} tileWidth={150} gap={24} firstGap={18}>
        {(product) => <ShopProductCard product={product} />}
      </TileStrip>
    </section>
  );

export function ShopCategoryPage({ category }: { category: SampleCategory }) {
  // Categories are compared by identity, so the page must get the very object that the products
  // refer to. A copy with the same name would match none of them.
  const products = sampleProducts.filter((product) => product.category === category);
  return (
    <Page title={category.name} actions={<ShopCartButton />}>
      <div className="shop-category-page">
        {category.kinds.map((title) => (
          <ShopProductRow key={title} title={title} products={products.filter(({ kind }) => kind === title)} />
        ))}
      </div>
    </Page>
  );
}
