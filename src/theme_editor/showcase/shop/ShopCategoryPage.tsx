import { Page } from '../../../toolkit/navigation/Page';
import { ShopCartButton } from './ShopCartButton';
import './ShopCategoryPage.css';
import { ShopCategorySection } from './ShopCategorySection';
import { type ShopCategory, shopProducts } from './shopProducts';

export function ShopCategoryPage({ category }: { category: ShopCategory }) {
  const products = shopProducts.filter((product) => product.category === category);
  return (
    <Page title={category.name} actions={<ShopCartButton />}>
      <div className="shop-category-page">
        {category.subcategories.map((title) => (
          <ShopCategorySection
            key={title}
            title={title}
            products={products.filter(({ subcategory }) => subcategory === title)}
          />
        ))}
      </div>
    </Page>
  );
}
