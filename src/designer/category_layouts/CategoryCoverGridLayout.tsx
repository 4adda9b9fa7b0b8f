import { Divider } from '../../toolkit/controls/Divider';
import { NearTiles } from '../../toolkit/layouts/NearTiles';
import { CategoryCover } from './CategoryCover';
import './CategoryCoverGridLayout.css';
import { CategoryPage } from './CategoryPage';

export const CategoryCoverGridLayout = () => (
  <CategoryPage>
    {({ top }) => (
      <NearTiles items={top} className="category-cover-grid" rowGap={0} estimatedHeight={190}>
        {(category) => (
          <div>
            <CategoryCover category={category} lines={2} />
            <Divider height={0} />
          </div>
        )}
      </NearTiles>
    )}
  </CategoryPage>
);
