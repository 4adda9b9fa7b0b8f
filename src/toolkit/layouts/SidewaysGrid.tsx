import { observer } from 'mobx-react-lite';
import type { DrawItem } from '../lists/ItemView';
import { SidewaysScroll } from './SidewaysScroll';
import { type Insets, lengthOf, paddingOf, proportionOf } from './sizes';

export interface SidewaysGridProps<Item> {
  items: readonly Item[];
  height: number;
  rows: number;
  /** A tile's width divided by its height. */
  ratio: number;
  rowGap: number;
  columnGap: number;
  padding?: Insets;
  children: DrawItem<Item>;
}

/** Tiles of one size in a strip that scrolls sideways, filled column by column. */
export const SidewaysGrid = observer(function SidewaysGrid<Item>(props: SidewaysGridProps<Item>) {
  const { items, height, ratio, rowGap, columnGap, padding = {}, children } = props;
  const rows = Math.max(1, Math.min(Math.floor(lengthOf(props.rows)), 100));
  const free = height - lengthOf(padding.top) - lengthOf(padding.bottom) - (rows - 1) * lengthOf(rowGap);
  const tileHeight = lengthOf(free / rows);
  const tileWidth = tileHeight * proportionOf(ratio, 1);
  return (
    <SidewaysScroll
      items={items}
      height={height}
      columns={{ rows, step: tileWidth + lengthOf(columnGap), lead: lengthOf(padding.left) }}
      style={{
        display: 'grid',
        grid: `repeat(${rows}, ${tileHeight}px) / auto-flow ${tileWidth}px`,
        gap: `${lengthOf(rowGap)}px ${lengthOf(columnGap)}px`,
        padding: paddingOf(padding),
      }}
      roomStyle={(from, to) => ({ gridArea: `span ${rows} / span ${to - from}` })}
    >
      {children}
    </SidewaysScroll>
  );
});
