import { observer } from 'mobx-react-lite';
import type { CSSProperties } from 'react';
import { CategoryName } from '../../blocks/preview/categories/CategoryName';
import { lightOnlyColor } from '../../blocks/preview/frame/lightOnlyColor';
import type { CategoryTree } from '../../model/categoryTree';
import type { Category } from '../../model/storeData';
import { NearTiles } from '../../toolkit/layouts/NearTiles';
import { TileRows } from '../../toolkit/layouts/TileRows';
import { CategoryFold } from '../categories/CategoryFold';
import { useFolds } from '../categories/useFolds';
import './CategoryExpandableCardsLayout.css';
import { CategoryPicture } from '../categories/CategoryPicture';
import { CategoryPage } from './CategoryPage';
import { categoryRow } from './categoryRow';

/** A row for each top category, which unfolds small cards of its subcategories. */
export const CategoryExpandableCardsLayout = () => <CategoryPage>{(tree) => <Rows tree={tree} />}</CategoryPage>;

const Rows = observer(function Rows({ tree: { top, childrenOf } }: { tree: CategoryTree }) {
  const foldOf = useFolds();
  return (
    <div
      className="category-expandable-cards"
      style={{ '--open-category': lightOnlyColor(0x4dffeb3b, 'rgb(255 235 59 / 12%)') } as CSSProperties}
    >
      <TileRows items={top}>
        {(category) => {
          const children = childrenOf(category);
          return (
            <CategoryFold {...categoryRow(category)} {...foldOf(category)} subcategories={children}>
              <ChildCards categories={children} />
            </CategoryFold>
          );
        }}
      </TileRows>
    </div>
  );
});

const ChildCards = ({ categories }: { categories: readonly Category[] }) => (
  <div className="category-child-cards">
    <NearTiles items={categories} className="category-child-cards-grid" rowGap={0} estimatedHeight={130}>
      {(category) => (
        <div className="ink category-child-card">
          <CategoryPicture category={category} />
          <CategoryName category={category} lines={1} />
        </div>
      )}
    </NearTiles>
  </div>
);
