import { observer } from 'mobx-react-lite';
import type { DrawItem } from '../lists/ItemView';
import { SidewaysScroll } from './SidewaysScroll';
import { type Insets, lengthOf, paddingOf, sideGaps } from './sizes';

export interface TileStripProps<Item> {
  items: readonly Item[];
  height: number;
  tileWidth: number;
  /** Space between two tiles and at both ends of the strip, in pixels. */
  gap: number;
  /** Space before the first tile, if it differs from `gap`. */
  firstGap?: number;
  /** Whether `tileWidth` includes the gaps. */
  gapsInside?: boolean;
  padding?: Insets;
  children: DrawItem<Item>;
}

/** Tiles side by side in a strip that scrolls sideways. */
export const TileStrip = observer(function TileStrip<Item>(props: TileStripProps<Item>) {
  const { items, height, gap, firstGap, gapsInside = false, padding, children } = props;
  const tileWidth = lengthOf(props.tileWidth);
  const gapsOf = (index: number) => sideGaps(index, items.length, gap, firstGap);
  const widthOf = (index: number) => {
    const { left, right } = gapsOf(index);
    return gapsInside ? Math.max(tileWidth, left + right) : left + tileWidth + right;
  };
  const step = gapsInside ? Math.max(tileWidth, lengthOf(gap)) : tileWidth + lengthOf(gap);
  return (
    <SidewaysScroll
      items={items}
      height={height}
      columns={{ rows: 1, step, lead: lengthOf(padding?.left) + widthOf(0) - step }}
      style={{ display: 'flex', padding: paddingOf(padding) }}
      tileStyle={(index) => ({
        flex: 'none',
        boxSizing: gapsInside ? 'border-box' : 'content-box',
        width: tileWidth,
        padding: paddingOf(gapsOf(index)),
      })}
      roomStyle={(from, to) => ({
        flex: 'none',
        // Only the first and the last tile of a strip differ in width.
        width: (to - from - 1) * step + widthOf(from === 0 ? 0 : to - 1),
      })}
    >
      {children}
    </SidewaysScroll>
  );
});
