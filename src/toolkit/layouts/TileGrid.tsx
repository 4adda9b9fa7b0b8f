import { observer } from 'mobx-react-lite';
import type { CSSProperties } from 'react';
import type { DrawItem } from '../lists/ItemView';
import { NearTiles } from './NearTiles';
import { type Insets, lengthOf, paddingOf, proportionOf } from './sizes';
import './TileGrid.css';

export interface TileGridProps<Item> {
  items: readonly Item[];
  /** The greatest width of a tile, in pixels. The grid has as many columns as that takes. */
  widestTile?: number;
  /** A fixed number of columns, which overrides `widestTile`. */
  columns?: number;
  /** A tile's width divided by its height. */
  ratio: number;
  rowGap: number;
  columnGap: number;
  padding?: Insets;
  children: DrawItem<Item>;
}

/** A grid of tiles of one size, which scrolls with its page. */
export const TileGrid = observer(function TileGrid<Item>(props: TileGridProps<Item>) {
  const { items, widestTile, columns, ratio, rowGap, columnGap, padding, children } = props;
  const sizes = {
    '--widest-tile': `${lengthOf(widestTile)}px`,
    '--fixed-columns': columns,
    '--column-gap': `${lengthOf(columnGap)}px`,
    '--row-gap': `${lengthOf(rowGap)}px`,
    '--ratio': proportionOf(ratio, 0.1),
  } as CSSProperties;
  return (
    <div style={{ padding: paddingOf(padding) }}>
      <div className="tile-grid" style={sizes}>
        <NearTiles items={items} rowGap={rowGap} className="tile-grid-tiles" tileClassName="tile-grid-tile">
          {children}
        </NearTiles>
      </div>
    </div>
  );
});
