import { CategoryCardGrid } from './CategoryCardGrid';
import { CategoryPage } from './CategoryPage';

/** Shows subcategories, too, side by side with the top categories. */
export const CategoryGridLayout = () => (
  <CategoryPage>{(_tree, categories) => <CategoryCardGrid categories={categories} />}</CategoryPage>
);
