import { CategoryName } from '../../blocks/preview/categories/CategoryName';
import type { Category } from '../../model/storeData';
import { htmlToPlainText } from '../../platform/htmlToPlainText';
import { ClampedText } from '../../toolkit/content/ClampedText';
import { Surface } from '../../toolkit/controls/Surface';
import { TileRows } from '../../toolkit/layouts/TileRows';
import './CategoryCardListLayout.css';
import { CategoryPicture } from '../categories/CategoryPicture';
import { CategoryPage } from './CategoryPage';

/** Wide cards that tell how many products each category has. */
export const CategoryCardListLayout = () => (
  <CategoryPage>
    {({ top }) => (
      <TileRows items={top} gap={20} padding={{ top: 26, right: 16, bottom: 26, left: 16 }}>
        {(category) => <CategoryCountCard category={category} />}
      </TileRows>
    )}
  </CategoryPage>
);

const CategoryCountCard = ({ category }: { category: Category }) => (
  <Surface className="ink category-count-card" color="var(--card)" elevation={0.5}>
    <CategoryPicture category={category} />
    <div>
      <CategoryName category={category} lines={2} />
      {category.description && <ClampedText lines={2}>{htmlToPlainText(category.description)}</ClampedText>}
      <p>{category.count} Items</p>
    </div>
  </Surface>
);
