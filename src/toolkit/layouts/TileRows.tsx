import { observer } from 'mobx-react-lite';
import type { DrawItem } from '../lists/ItemView';
import { NearTiles } from './NearTiles';
import { type Insets, paddingOf } from './sizes';
import './TileRows.css';

export interface TileRowsProps<Item> {
  items: readonly Item[];
  gap?: number;
  padding?: Insets;
  /**
   * Estimated height of a tile that wasn't drawn yet, in pixels. A good estimate lets a preview scroll precisely to a
   * tile far below.
   */
  estimatedHeight?: number;
  children: DrawItem<Item>;
}

/** Tiles one below the other, each as wide as the block and as high as its content. */
export const TileRows = observer(function TileRows<Item>(props: TileRowsProps<Item>) {
  const { items, gap = 0, padding, estimatedHeight = 72, children } = props;
  return (
    <div style={{ padding: paddingOf(padding) }}>
      <NearTiles items={items} rowGap={gap} className="tile-rows" estimatedHeight={estimatedHeight}>
        {children}
      </NearTiles>
    </div>
  );
});
