import { observer } from 'mobx-react-lite';
import type { DrawItem } from '../lists/ItemView';
import { NearTiles } from './NearTiles';
import { type Insets, paddingOf } from './sizes';
import './TileRows.css';

export interface TileRowsProps<Item> {
  items: readonly Item[];
  gap?: number;
  padding?: Insets;
  children: DrawItem<Item>;
}

/** Tiles one below the other, each as wide as the block and as high as its content. */
export const TileRows = observer(function TileRows<Item>({ items, gap = 0, padding, children }: TileRowsProps<Item>) {
  return (
    <div style={{ padding: paddingOf(padding) }}>
      <NearTiles items={items} rowGap={gap} className="tile-rows" likelyHeight={72}>
        {children}
      </NearTiles>
    </div>
  );
});
