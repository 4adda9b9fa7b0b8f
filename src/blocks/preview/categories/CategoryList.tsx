import { observer } from 'mobx-react-lite';
import { BlockCard } from '../frame/BlockCard';
import { BlockRows } from '../frame/BlockRows';
import type { BlockPreviewProps } from '../PreviewFamily';
import { CategoryPicture } from './CategoryPicture';
import { useCategories } from './useCategories';

export const CategoryList = observer(function CategoryList({ block }: BlockPreviewProps) {
  return (
    <BlockRows block={block} items={useCategories(block)}>
      {(category) => (
        <BlockCard block={block} height={block.childHeight}>
          <CategoryPicture category={category} />
        </BlockCard>
      )}
    </BlockRows>
  );
});
