import { observer } from 'mobx-react-lite';
import { type CSSProperties, useRef } from 'react';
import { CategoryName } from '../../blocks/preview/categories/CategoryName';
import type { CategoryTree } from '../../model/categoryTree';
import { Card } from '../../toolkit/controls/Card';
import { NearTiles } from '../../toolkit/layouts/NearTiles';
import { TileRows } from '../../toolkit/layouts/TileRows';
import { useFromSize } from '../../toolkit/layouts/useFromSize';
import { cssColor } from '../../toolkit/theme/color';
import { useThemeSource } from '../../toolkit/theme/ThemeScope';
import { CategoryFold } from '../categories/CategoryFold';
import { useFolds } from '../categories/useFolds';
import { CategoryCard } from './CategoryCard';
import './CategoryFoldingCardsLayout.css';
import { CategoryPage } from './CategoryPage';
import { foldingCardColors } from './foldingCardColors';

/** One column of cards, and another for every 810 pixels of width. */
const columnsIn = (width: number) => Math.floor(width / 810) + 1;

/** A card for each top category, which unfolds pictures of its subcategories. */
export const CategoryFoldingCardsLayout = () => <CategoryPage>{(tree) => <Cards tree={tree} />}</CategoryPage>;

const Cards = observer(function Cards({ tree: { top, childrenOf } }: { tree: CategoryTree }) {
  const foldOf = useFolds();
  const place = useRef<HTMLDivElement>(null);
  const columns = useFromSize(place, columnsIn);
  const { header, body } = foldingCardColors(useThemeSource().get());
  const colors = { '--card-background': cssColor(body), '--header': cssColor(header) } as CSSProperties;
  return (
    <div ref={place} className="category-folding-cards" style={colors}>
      {/* Each column is a list of its own, so that a card that unfolds doesn't move the cards beside it. */}
      {Array.from({ length: columns }, (_, column) => (
        <TileRows key={column} items={top.filter((_, index) => index % columns === column)} gap={8}>
          {(category) => {
            const children = childrenOf(category);
            return (
              <Card>
                <CategoryFold
                  {...foldOf(category)}
                  subcategories={children}
                  title={<CategoryName category={category} lines={2} />}
                >
                  <div className="category-folding-card-body">
                    <NearTiles items={children} className="category-image-grid" rowGap={4} estimatedHeight={150}>
                      {(child) => <CategoryCard category={child} lines={1} />}
                    </NearTiles>
                  </div>
                </CategoryFold>
              </Card>
            );
          }}
        </TileRows>
      ))}
    </div>
  );
});
