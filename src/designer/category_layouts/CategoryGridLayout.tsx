import { CategoryCardGrid } from './CategoryCardGrid';
import { CategoryPage } from './CategoryPage';

/** All categories side by side, those below others, too. */
export const CategoryGridLayout = () => (
  <CategoryPage>{(_tree, categories) => <CategoryCardGrid categories={categories} />}</CategoryPage>
);
