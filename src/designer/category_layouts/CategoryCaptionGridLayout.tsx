import { Divider } from '../../toolkit/controls/Divider';
import { NearTiles } from '../../toolkit/layouts/NearTiles';
import { CategoryCard } from './CategoryCard';
import './CategoryCaptionGridLayout.css';
import { CategoryPage } from './CategoryPage';

export const CategoryCaptionGridLayout = () => (
  <CategoryPage>
    {({ top }) => (
      <NearTiles items={top} className="category-caption-grid" rowGap={0} estimatedHeight={130}>
        {(category) => (
          <div className="category-caption-cell">
            <CategoryCard category={category} lines={1} />
            <Divider height={5} />
          </div>
        )}
      </NearTiles>
    )}
  </CategoryPage>
);
