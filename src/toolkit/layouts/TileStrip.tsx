import { observer } from 'mobx-react-lite';
import { type DrawItem, ItemView } from '../lists/ItemView';
import { itemKeys } from '../lists/itemKeys';
import { SidewaysScroll } from './SidewaysScroll';
import { type Insets, lengthOf, paddingOf, sideGaps } from './sizes';

export interface TileStripProps<Item> {
  items: readonly Item[];
  /** Of the whole strip. */
  height: number;
  tileWidth: number;
  /** Between two tiles and at both ends. */
  gap: number;
  /** Before the first tile, where it differs. */
  firstGap?: number;
  /** The gaps are taken from the width of the tiles instead of being added to it. */
  gapsInside?: boolean;
  padding?: Insets;
  children: DrawItem<Item>;
}

/** Tiles side by side in a strip that scrolls sideways. */
export const TileStrip = observer(function TileStrip<Item>(props: TileStripProps<Item>) {
  const { items, height, tileWidth, gap, firstGap, gapsInside = false, padding, children } = props;
  const keys = itemKeys(items);
  return (
    <SidewaysScroll height={height} style={{ display: 'flex', padding: paddingOf(padding) }}>
      {items.map((item, index) => (
        <div
          key={keys[index]}
          className="sideways-tile"
          style={{
            flex: 'none',
            boxSizing: gapsInside ? 'border-box' : 'content-box',
            width: lengthOf(tileWidth),
            padding: paddingOf(sideGaps(index, items.length, gap, firstGap)),
          }}
        >
          <ItemView item={item} index={index} draw={children} />
        </div>
      ))}
    </SidewaysScroll>
  );
});
