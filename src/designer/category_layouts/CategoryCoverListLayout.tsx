import { Divider } from '../../toolkit/controls/Divider';
import { TileRows } from '../../toolkit/layouts/TileRows';
import { CategoryCover } from './CategoryCover';
import './CategoryCoverListLayout.css';
import { CategoryPage } from './CategoryPage';

export const CategoryCoverListLayout = () => (
  <CategoryPage>
    {({ top }) => (
      <div className="category-cover-list">
        <TileRows items={top}>
          {(category) => (
            <>
              <CategoryCover category={category} lines={1} />
              <Divider height={0} />
            </>
          )}
        </TileRows>
      </div>
    )}
  </CategoryPage>
);
