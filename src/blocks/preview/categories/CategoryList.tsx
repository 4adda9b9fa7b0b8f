import { observer } from 'mobx-react-lite';
import { BlockCard } from '../frame/BlockCard';
import { BlockRows } from '../frame/BlockRows';
import { ShopPicture } from '../frame/ShopPicture';
import type { BlockPreviewProps } from '../PreviewFamily';
import { useCategories } from './useCategories';

export const CategoryList = observer(function CategoryList({ block }: BlockPreviewProps) {
  return (
    <BlockRows block={block} items={useCategories(block)}>
      {(category) => (
        <BlockCard block={block} height={block.childHeight}>
          <ShopPicture address={category.image} />
        </BlockCard>
      )}
    </BlockRows>
  );
});
