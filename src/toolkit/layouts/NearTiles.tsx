import { observer } from 'mobx-react-lite';
import { type CSSProperties, type ReactNode, type RefObject, useLayoutEffect, useRef, useState } from 'react';
import { type DrawItem, ItemView } from '../lists/ItemView';
import { itemKeys } from '../lists/itemKeys';
import { indexOfEdited } from '../navigation/edited';
import './NearTiles.css';
import { lengthOf } from './sizes';
import { useIsNear } from './useIsNear';

/** Number of tiles that are built together: a short list, or one part of a long list. */
const TILES_PER_PART = 12;
/** Parts are grouped into sections, since the browser takes long to watch hundreds of parts at once. */
const PARTS_IN_SECTION = 10;

interface PartLook {
  /** Class of the grids that hold the tiles. Its CSS decides the number of columns. */
  className: string;
  /**
   * Estimated height of a row that wasn't drawn yet, in pixels. Without it the CSS of `className` derives the height of
   * an empty grid from `--rows`.
   */
  estimatedHeight?: number;
}

export interface NearTilesProps<Item> extends PartLook {
  items: readonly Item[];
  rowGap: number;
  /** Wraps each tile in a box of this class. */
  tileClassName?: string;
  children: DrawItem<Item>;
}

/** Tiles in a page that scrolls. A long list is split into grids, which are built only while they are near the view. */
export const NearTiles = observer(function NearTiles<Item>(props: NearTilesProps<Item>) {
  const { items, rowGap, tileClassName, children, ...look } = props;
  const place = useRef<HTMLDivElement>(null);
  const isLong = items.length > TILES_PER_PART;
  const columns = useColumns(place, isLong, look.className);
  const size = Math.ceil(TILES_PER_PART / columns) * columns;
  const keys = itemKeys(items);

  const drawTile = (item: Item, index: number) => {
    const tile = <ItemView key={keys[index]} item={item} index={index} draw={children} />;
    if (!tileClassName) return tile;
    return (
      <div key={keys[index]} className={tileClassName}>
        {tile}
      </div>
    );
  };

  /** Splits the tiles `from` to `to` into parts of `length` tiles. */
  const inParts = (from: number, to: number, length: number, draw: (first: number, end: number) => ReactNode) =>
    Array.from({ length: Math.ceil((to - from) / length) }, (_, part) => {
      const first = from + part * length;
      const end = Math.min(first + length, to);
      return (
        <NearPart
          key={first}
          {...look}
          isSection={length > size}
          items={items.slice(first, end)}
          rows={Math.ceil((end - first) / columns)}
        >
          {() => draw(first, end)}
        </NearPart>
      );
    });
  const drawTiles = (first: number, end: number) =>
    items.slice(first, end).map((item, index) => drawTile(item, first + index));

  return (
    <div ref={place} className="near-tiles" style={{ rowGap: lengthOf(rowGap) }}>
      {isLong ? (
        inParts(0, items.length, size * PARTS_IN_SECTION, (first, end) => inParts(first, end, size, drawTiles))
      ) : (
        <div className={look.className}>{items.map(drawTile)}</div>
      )}
    </div>
  );
});

/** Counts the columns that the CSS of `className` makes, so that each part of a long list ends with a full row. */
function useColumns(place: RefObject<HTMLElement | null>, isLong: boolean, className: string): number {
  const [columns, setColumns] = useState(1);
  useLayoutEffect(() => {
    if (!isLong) return;
    const tiles = place.current!;
    const count = () => {
      const part = tiles.getElementsByClassName(className)[0];
      // A hidden page has no layout, so its columns can't be counted.
      if (part && part.clientWidth > 0) setColumns(getComputedStyle(part).gridTemplateColumns.split(' ').length);
    };
    count();
    // Another number of columns always changes the height of the tiles.
    const observer = new ResizeObserver(count);
    observer.observe(tiles);
    return () => observer.disconnect();
  }, [place, isLong, className]);
  return columns;
}

interface NearPartProps extends PartLook {
  items: readonly unknown[];
  rows: number;
  /** Whether this part holds smaller parts instead of tiles. */
  isSection: boolean;
  children: () => ReactNode;
}

const NearPart = observer(function NearPart(props: NearPartProps) {
  const { items, rows, isSection, className, estimatedHeight, children } = props;
  const part = useRef<HTMLDivElement>(null);
  const [height, setHeight] = useState(estimatedHeight && rows * estimatedHeight);
  const isNear = useIsNear(part, (left) => estimatedHeight && setHeight(left));
  const isBuilt = isNear || indexOfEdited(items) >= 0;
  return (
    <div
      ref={part}
      className={isSection && isBuilt ? 'near-tiles' : className}
      style={{ '--rows': rows, height: isBuilt ? undefined : height } as CSSProperties}
    >
      {isBuilt && children()}
    </div>
  );
});
