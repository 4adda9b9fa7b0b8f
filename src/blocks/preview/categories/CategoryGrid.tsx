import { observer } from 'mobx-react-lite';
import { BlockGrid } from '../frame/BlockGrid';
import { longestName } from '../frame/longestOf';
import type { BlockPreviewProps } from '../PreviewFamily';
import { CategoryTile } from './CategoryTile';
import { useCategories } from './useCategories';

export const CategoryGrid = observer(function CategoryGrid({ block }: BlockPreviewProps) {
  const categories = useCategories(block);
  const longest = longestName(categories);
  return (
    <BlockGrid block={block} items={categories} isPaddedInside>
      {(category) => (
        <CategoryTile
          block={block}
          category={category}
          longest={longest}
          color={block.horizontal ? 'var(--card)' : undefined}
        />
      )}
    </BlockGrid>
  );
});
