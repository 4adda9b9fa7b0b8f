import { observer } from 'mobx-react-lite';
import type { Block } from '../../../model/block';
import type { MenuItem } from '../../../model/menuItem';
import { BlockCard } from '../frame/BlockCard';
import './IconTile.css';
import { ItemIcon } from './ItemIcon';
import { itemColor } from './itemColor';

/** An icon on a circle, with its title below. */
export const IconTile = observer(function IconTile({ block, item }: { block: Block; item: MenuItem }) {
  const color = itemColor(block);
  return (
    <BlockCard block={block} item={item}>
      <div className="icon-tile">
        <div className="icon-tile-ground" style={{ background: itemColor(block, 0.2) }}>
          <ItemIcon item={item} color={color} />
        </div>
        {item.title && (
          <div dir="auto" className="icon-tile-title" style={{ color }}>
            {item.title}
          </div>
        )}
      </div>
    </BlockCard>
  );
});
