import { observer } from 'mobx-react-lite';
import type { ComponentType } from 'react';
import { useAppModel } from '../../../app_context/useApp';
import { BlockStrip } from '../frame/BlockStrip';
import { categoriesOf } from '../goodsOf';
import type { BlockPreviewProps } from '../PreviewFamily';
import {
  CategoryCard,
  CategoryPicture,
  CategoryPictureOverName,
  CategoryPictureUnderName,
  type CategoryTileProps,
} from './CategoryTiles';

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
      items={categoriesOf(block, useAppModel())}
      height={block.childHeight + roomForName}
      padding={{ top: gap, bottom: gap }}
    >
      {(category) => <Tile block={block} category={category} />}
    </BlockStrip>
  );
});
