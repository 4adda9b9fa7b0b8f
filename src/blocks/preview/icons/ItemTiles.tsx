import { observer } from 'mobx-react-lite';
import type { Block } from '../../../model/block';
import type { MenuItem } from '../../../model/menuItem';
import { htmlToPlainText } from '../../../platform/htmlToPlainText';
import { ClampedText } from '../../../toolkit/content/ClampedText';
import { BlockTiles } from '../frame/BlockRows';
import { BlockTile } from '../frame/BlockTile';
import type { BlockPreviewProps } from '../PreviewFamily';
import { ItemIcon } from './ItemIcon';
import './ItemTiles.css';
import { itemColor } from './itemColor';

export const ItemTiles = observer(function ItemTiles({ block }: BlockPreviewProps) {
  return (
    <BlockTiles block={block} items={block.children}>
      {(item) => <ItemTile block={block} item={item} />}
    </BlockTiles>
  );
});

const ItemTile = observer(function ItemTile({ block, item }: { block: Block; item: MenuItem }) {
  const { title, description, leading, trailing } = item;
  const color = itemColor(block);
  const pale = itemColor(block, 0.6);
  return (
    <BlockTile
      item={item}
      leading={
        leading && (
          <span className="item-tile-icon">
            <ItemIcon item={item} color={color} />
          </span>
        )
      }
      trailing={trailing && <ItemIcon item={item} name={trailing} color={pale} />}
      title={
        <ClampedText lines={2} style={{ color }}>
          {htmlToPlainText(title)}
        </ClampedText>
      }
    >
      {description && (
        <div className="item-tile-description">
          <ClampedText lines={1} style={{ color: pale }}>
            {htmlToPlainText(description)}
          </ClampedText>
        </div>
      )}
    </BlockTile>
  );
});
