import { observer } from 'mobx-react-lite';
import { BlockStrip } from '../frame/BlockStrip';
import { longestName } from '../frame/longestOf';
import type { BlockPreviewProps } from '../PreviewFamily';
import { CategoryTile } from './CategoryTile';
import { namePlaceOf } from './namePlaces';
import { useCategories } from './useCategories';

const roomForName = 34;

export const CategoryScroll = observer(function CategoryScroll({ block }: BlockPreviewProps) {
  const categories = useCategories(block);
  const longest = longestName(categories);
  const place = namePlaceOf(block);
  const gap = place === 'smallBelow' ? 0 : block.crossAxisSpacing;
  const placeholderColor = place === 'smallBelow' || place === null ? 'rgb(158 158 158 / 5%)' : undefined;
  return (
    <BlockStrip
      block={block}
      items={categories}
      height={block.childHeight + roomForName}
      padding={{ top: gap, bottom: gap }}
    >
      {(category) => (
        <CategoryTile block={block} category={category} longest={longest} placeholderColor={placeholderColor} />
      )}
    </BlockStrip>
  );
});
