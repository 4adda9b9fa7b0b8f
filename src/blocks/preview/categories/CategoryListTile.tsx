import { observer } from 'mobx-react-lite';
import { htmlToPlainText } from '../../../platform/htmlToPlainText';
import { ClampedText } from '../../../toolkit/content/ClampedText';
import { BlockCard } from '../frame/BlockCard';
import { BlockTiles } from '../frame/BlockRows';
import { BlockTile } from '../frame/BlockTile';
import { lettersOnGround } from '../frame/lettersOnGround';
import type { BlockPreviewProps } from '../PreviewFamily';
import './CategoryListTile.css';
import { CategoryPicture } from './CategoryPicture';
import { useCategories } from './useCategories';

export const CategoryListTile = observer(function CategoryListTile({ block }: BlockPreviewProps) {
  return (
    <BlockTiles block={block} items={useCategories(block)}>
      {(category) => (
        <div style={{ color: lettersOnGround(block) }}>
          <BlockTile
            leading={
              <BlockCard block={block} elevation={0} height={56} style={{ flex: 'none', width: 56 }}>
                <CategoryPicture category={category} />
              </BlockCard>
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
        </div>
      )}
    </BlockTiles>
  );
});
