import { observer } from 'mobx-react-lite';
import { BlockGrid } from '../frame/BlockGrid';
import type { BlockPreviewProps } from '../PreviewFamily';
import { CategoryTile } from './CategoryTile';
import { useCategories } from './useCategories';

export const CategoryGrid = observer(function CategoryGrid({ block }: BlockPreviewProps) {
  return (
    <BlockGrid block={block} items={useCategories(block)} isPaddedInside>
      {(category) => (
        <CategoryTile block={block} category={category} color={block.horizontal ? 'var(--card)' : undefined} />
      )}
    </BlockGrid>
  );
});
