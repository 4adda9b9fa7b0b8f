import { editorIcon } from '../../catalogues/icons/editorIcons';
import type { Category } from '../../model/storeData';
import { DividedRowCard } from '../../toolkit/controls/DividedRowCard';
import { IconView } from '../../toolkit/controls/IconView';
import { ListTile } from '../../toolkit/controls/ListTile';
import { TileRows } from '../../toolkit/layouts/TileRows';
import './CategoryTileListLayout.css';
import { CategoryPage } from './CategoryPage';
import { categoryRow } from './categoryRow';

export const CategoryTileListLayout = () => (
  <CategoryPage>
    {({ top }) => <TileRows items={top}>{(category) => <CategoryArrowTile category={category} />}</TileRows>}
  </CategoryPage>
);

const CategoryArrowTile = ({ category }: { category: Category }) => (
  <DividedRowCard>
    <div className="ink category-arrow-tile">
      <ListTile {...categoryRow(category)} trailing={<IconView icon={editorIcon('cupertino.forward')} size={20} />} />
    </div>
  </DividedRowCard>
);
