import { observer } from 'mobx-react-lite';
import { htmlToPlainText } from '../../../platform/htmlToPlainText';
import { ClampedText } from '../../../toolkit/content/ClampedText';
import { BlockTiles } from '../frame/BlockRows';
import { BlockTile, TilePicture } from '../frame/BlockTile';
import { ShopPicture } from '../frame/ShopPicture';
import type { BlockPreviewProps } from '../PreviewFamily';
import './CategoryListTile.css';
import { useCategories } from './useCategories';

export const CategoryListTile = observer(function CategoryListTile({ block }: BlockPreviewProps) {
  return (
    <BlockTiles block={block} items={useCategories(block)}>
      {(category) => (
        <BlockTile
          leading={
            <TilePicture block={block}>
              <ShopPicture address={category.image} />
            </TilePicture>
          }
          title={htmlToPlainText(category.name)}
        >
          {category.description && (
            <div className="category-row-details">
              <ClampedText lines={2}>{htmlToPlainText(category.description)}</ClampedText>
              {category.count > 0 && <small>{category.count} Products</small>}
            </div>
          )}
        </BlockTile>
      )}
    </BlockTiles>
  );
});
