import { observer } from 'mobx-react-lite';
import type { ComponentType } from 'react';
import { useAppModel } from '../../../app_context/useApp';
import { BlockStrip } from '../frame/BlockStrip';
import { PlainBlock } from '../PlainBlock';
import type { BlockPreviewProps } from '../PreviewFamily';
import {
  CategoryCard,
  CategoryPicture,
  CategoryPictureOverName,
  CategoryPictureUnderName,
  type CategoryTileProps,
} from './CategoryTiles';
import { categoriesOf, whyEmpty } from './categoriesOf';

const tiles: Record<string, ComponentType<CategoryTileProps>> = {
  STYLE2: CategoryPicture,
  STYLE3: CategoryPictureUnderName,
  STYLE4: CategoryCard,
};
const roomForName = 34;

export const CategoryScroll = observer(function CategoryScroll({ block }: BlockPreviewProps) {
  const model = useAppModel();
  const categories = categoriesOf(block, model);
  if (categories.length === 0) return <PlainBlock block={block} note={whyEmpty(block, model)} />;
  const Tile = tiles[block.style ?? ''] ?? CategoryPictureOverName;
  const gap = Tile === CategoryPictureOverName ? 0 : block.crossAxisSpacing;
  return (
    <BlockStrip
      block={block}
      items={categories}
      height={block.childHeight + roomForName}
      padding={{ top: gap, bottom: gap }}
    >
      {(category) => <Tile block={block} category={category} />}
    </BlockStrip>
  );
});
