import { observer } from 'mobx-react-lite';
import { type DrawItem, ItemView } from '../lists/ItemView';
import { itemKeys } from '../lists/itemKeys';
import { type Insets, lengthOf, paddingOf } from './sizes';

export interface TileRowsProps<Item> {
  items: readonly Item[];
  gap?: number;
  padding?: Insets;
  children: DrawItem<Item>;
}

/** Tiles one below the other, each as wide as the block and as high as its content. */
export const TileRows = observer(function TileRows<Item>({ items, gap, padding, children }: TileRowsProps<Item>) {
  const keys = itemKeys(items);
  return (
    <div
      style={{
        display: 'grid',
        gap: lengthOf(gap),
        gridTemplateColumns: 'minmax(0, 1fr)',
        padding: paddingOf(padding),
      }}
    >
      {items.map((item, index) => (
        <ItemView key={keys[index]} item={item} index={index} draw={children} />
      ))}
    </div>
  );
});
