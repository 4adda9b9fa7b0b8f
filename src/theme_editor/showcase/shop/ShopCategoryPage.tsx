import { Page } from '../../../toolkit/navigation/Page';
import { ShopCartButton } from './ShopCartButton';
import './ShopCategoryPage.css';
import { ShopProductRow } from './ShopProductRow';
import { type SampleCategory, sampleProducts } from './sampleProducts';

export function ShopCategoryPage({ category }: { category: SampleCategory }) {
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
