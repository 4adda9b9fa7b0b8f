import { observer } from 'mobx-react-lite';
import type { CSSProperties } from 'react';
import { type DrawItem, ItemView } from '../lists/ItemView';
import { itemKeys } from '../lists/itemKeys';
import { type Insets, lengthOf, paddingOf, proportionOf } from './sizes';
import './TileGrid.css';

export interface TileGridProps<Item> {
  items: readonly Item[];
  /** There are as many columns as it takes for no tile to be wider. */
  widestTile: number;
  /** A tile's width divided by its height. */
  ratio: number;
  rowGap: number;
  columnGap: number;
  padding?: Insets;
  children: DrawItem<Item>;
}

/** Rows of tiles of one size, at their full height. */
export const TileGrid = observer(function TileGrid<Item>(props: TileGridProps<Item>) {
  const { items, widestTile, ratio, rowGap, columnGap, padding, children } = props;
  const keys = itemKeys(items);
  const sizes = {
    '--widest-tile': `${lengthOf(widestTile)}px`,
    '--column-gap': `${lengthOf(columnGap)}px`,
    '--ratio': proportionOf(ratio, 0.1),
    rowGap: lengthOf(rowGap),
  } as CSSProperties;
  return (
    <div style={{ padding: paddingOf(padding) }}>
      <div className="tile-grid">
        <div className="tile-grid-tiles" style={sizes}>
          {items.map((item, index) => (
            <div key={keys[index]} className="tile-grid-tile">
              <ItemView item={item} index={index} draw={children} />
            </div>
          ))}
        </div>
      </div>
    </div>
  );
});
