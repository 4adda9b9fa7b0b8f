import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { Button } from 'react-aria-components';
import { CategoryName } from '../../blocks/preview/categories/CategoryName';
import type { CategoryTree } from '../../model/categoryTree';
import { NearTiles } from '../../toolkit/layouts/NearTiles';
import { TileRows } from '../../toolkit/layouts/TileRows';
import { CategoryPicture } from '../categories/CategoryPicture';
import { CategoryPage } from './CategoryPage';
import './CategorySidebarLayout.css';

/** The top categories in a sidebar, and the subcategories of the chosen one beside it. */
export const CategorySidebarLayout = () => <CategoryPage>{(tree) => <Panes tree={tree} />}</CategoryPage>;

export const CategoryPictureSidebarLayout = () => (
  <CategoryPage>{(tree) => <Panes tree={tree} hasPictures />}</CategoryPage>
);

interface PanesProps {
  tree: CategoryTree;
  /** Whether the sidebar shows the categories' pictures. */
  hasPictures?: boolean;
}

const Panes = observer(function Panes({ tree: { top, childrenOf }, hasPictures }: PanesProps) {
  const [chosenId, choose] = useState<number>();
  const chosen = top.find(({ id }) => id === chosenId) ?? top[0];
  if (!chosen) return null;
  return (
    <div className="category-panes">
      <div className="category-sidebar" data-pictures={hasPictures || undefined}>
        <TileRows items={top}>
          {(category) => (
            <Button className="ink" aria-current={category === chosen || undefined} onPress={() => choose(category.id)}>
              {hasPictures && <CategoryPicture category={category} />}
              <CategoryName category={category} lines={hasPictures ? 2 : 3} />
            </Button>
          )}
        </TileRows>
      </div>
      {/* The key mounts a new pane for another category, so that it starts at its top. */}
      <div key={chosen.id} className="category-pane">
        <CategoryPicture category={chosen} />
        <NearTiles items={childrenOf(chosen)} className="category-pane-grid" rowGap={0} estimatedHeight={125}>
          {(category) => (
            <div className="ink category-pane-cell">
              <CategoryPicture category={category} />
              <CategoryName category={category} lines={1} />
            </div>
          )}
        </NearTiles>
      </div>
    </div>
  );
});
