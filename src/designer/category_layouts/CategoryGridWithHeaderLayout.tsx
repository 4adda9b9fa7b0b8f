import { Button } from '../../toolkit/controls/Button';
import { useViews } from '../../toolkit/navigation/useViews';
import { CategoryCardGrid } from './CategoryCardGrid';
import './CategoryGridWithHeaderLayout.css';
import { CategoryPage } from './CategoryPage';
import { CategoryTreeLayout } from './CategoryTreeLayout';

/** All categories side by side. "View All" above them opens the categories as a tree. */
export const CategoryGridWithHeaderLayout = () => (
  <CategoryPage title={undefined} label="Categories">
    {(_tree, categories) => (
      <>
        <CategorySectionHeader />
        <CategoryCardGrid categories={categories} />
      </>
    )}
  </CategoryPage>
);

function CategorySectionHeader() {
  const { open } = useViews();
  return (
    <div className="category-section-header">
      <h2>all categories</h2>
      <Button kind="text" onPress={() => void open(<CategoryTreeLayout />)}>
        View All
      </Button>
      <p>curated with the best range of products</p>
    </div>
  );
}
