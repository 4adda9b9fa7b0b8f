import { observer } from 'mobx-react-lite';
import type { ComponentType } from 'react';
import { BlockStrip } from '../frame/BlockStrip';
import type { BlockPreviewProps } from '../PreviewFamily';
import {
  CategoryCard,
  CategoryPicture,
  CategoryPictureOverName,
  CategoryPictureUnderName,
  type CategoryTileProps,
} from './CategoryTiles';
import { useCategories } from './useCategories';

const tiles: Record<string, ComponentType<CategoryTileProps>> = {
  STYLE2: CategoryPicture,
  STYLE3: CategoryPictureUnderName,
  STYLE4: CategoryCard,
};
const roomForName = 34;

export const CategoryScroll = observer(function CategoryScroll({ block }: BlockPreviewProps) {
  const Tile = tiles[block.style ?? ''] ?? CategoryPictureOverName;
  const gap = Tile === CategoryPictureOverName ? 0 : block.crossAxisSpacing;
  return (
    <BlockStrip
      block={block}
      items={useCategories(block)}
      height={block.childHeight + roomForName}
      padding={{ top: gap, bottom: gap }}
    >
      {(category) => <Tile block={block} category={category} />}
    </BlockStrip>
  );
});
