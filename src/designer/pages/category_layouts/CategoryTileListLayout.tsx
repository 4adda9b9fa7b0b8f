import { CategoryName } from '../../../blocks/preview/categories/CategoryName';
import { editorIcon } from '../../../catalogues/icons/editorIcons';
import type { Category } from '../../../model/storeData';
import { htmlToPlainText } from '../../../platform/htmlToPlainText';
import { ClampedText } from '../../../toolkit/content/ClampedText';
import { DividedRowCard } from '../../../toolkit/controls/DividedRowCard';
import { IconView } from '../../../toolkit/controls/IconView';
import { ListTile } from '../../../toolkit/controls/ListTile';
import { TileRows } from '../../../toolkit/layouts/TileRows';
import './CategoryTileListLayout.css';
import { CategoryPage } from './CategoryPage';
import { CategoryPicture } from './CategoryPicture';

/** Rows with an arrow. */
export const CategoryTileListLayout = () => (
  <CategoryPage>
    {({ top }) => <TileRows items={top}>{(category) => <CategoryArrowTile category={category} />}</TileRows>}
  </CategoryPage>
);

const CategoryArrowTile = ({ category }: { category: Category }) => (
  <DividedRowCard>
    <div className="ink category-arrow-tile">
      <ListTile
        leading={<CategoryPicture category={category} />}
        title={<CategoryName category={category} lines={2} />}
        subtitle={category.description && <ClampedText lines={2}>{htmlToPlainText(category.description)}</ClampedText>}
        trailing={<IconView icon={editorIcon('cupertino.forward')} size={20} />}
      />
    </div>
  </DividedRowCard>
);
