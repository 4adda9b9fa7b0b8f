import { longestName } from '../../blocks/preview/frame/longestOf';
import type { Category } from '../../model/storeData';
import { NearTiles } from '../../toolkit/layouts/NearTiles';
import { CategoryCard } from './CategoryCard';
import './CategoryCardGrid.css';

export function CategoryCardGrid({ categories }: { categories: readonly Category[] }) {
  const longest = longestName(categories);
  return (
    <div className="category-card-grid">
      <NearTiles items={categories} className="category-card-grid-cards" rowGap={0} estimatedHeight={131}>
        {(category) => <CategoryCard category={category} longest={longest} lines={2} />}
      </NearTiles>
    </div>
  );
}
