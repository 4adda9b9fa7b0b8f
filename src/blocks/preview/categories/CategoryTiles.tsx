import { observer } from 'mobx-react-lite';
import type { Block } from '../../../model/block';
import type { Category } from '../../../model/storeData';
import { htmlToPlainText } from '../../../platform/htmlToPlainText';
import { ClampedText } from '../../../toolkit/content/ClampedText';
import { NetworkImage } from '../../../toolkit/content/NetworkImage';
import { BlockCard } from '../frame/BlockCard';
import { textStyleFromSettings } from '../frame/textStyleFromSettings';
import './CategoryTiles.css';

export interface CategoryTileProps {
  block: Block;
  category: Category;
}

interface CategoryNameProps extends CategoryTileProps {
  lines?: number;
}

const CategoryName = observer(function CategoryName({ block, category, lines = 2 }: CategoryNameProps) {
  return (
    <ClampedText lines={lines} style={block.textStyle ? textStyleFromSettings(block.textStyle) : undefined}>
      {htmlToPlainText(category.name)}
    </ClampedText>
  );
});

export const CategoryPicture = observer(function CategoryPicture({ block, category }: CategoryTileProps) {
  return (
    <BlockCard block={block}>
      <NetworkImage address={category.image} />
    </BlockCard>
  );
});

export const CategoryPictureOverName = observer(function CategoryPictureOverName(props: CategoryTileProps) {
  return (
    <div className="category-picture-over-name">
      <CategoryPicture {...props} />
      <CategoryName {...props} lines={1} />
    </div>
  );
});

export const CategoryPictureUnderName = observer(function CategoryPictureUnderName(props: CategoryTileProps) {
  return (
    <BlockCard block={props.block}>
      <div className="category-picture-under-name">
        <NetworkImage address={props.category.image} />
        <CategoryName {...props} />
      </div>
    </BlockCard>
  );
});

export const CategoryCard = observer(function CategoryCard(props: CategoryTileProps) {
  return (
    <BlockCard block={props.block} color="var(--card)">
      <div className="category-card">
        <NetworkImage address={props.category.image} />
        <CategoryName {...props} />
      </div>
    </BlockCard>
  );
});
