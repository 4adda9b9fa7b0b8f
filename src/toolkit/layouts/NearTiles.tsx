import { observer } from 'mobx-react-lite';
import { type CSSProperties, type ReactNode, type RefObject, useLayoutEffect, useRef, useState } from 'react';
import { type DrawItem, ItemView } from '../lists/ItemView';
import { itemKeys } from '../lists/itemKeys';
import { indexOfEdited } from '../navigation/edited';
import './NearTiles.css';
import { lengthOf } from './sizes';
import { useIsNear } from './useIsNear';

/** So many tiles are built as a whole: all of a short list, or a part of a long one. */
const FEW = 12;
/** The browser watches each part, which takes its time with hundreds: only those of the sections near the window are there. */
const PARTS_IN_SECTION = 10;

interface PartLook {
  /** Of a grid, whose columns it decides. */
  className: string;
  /** How high a row is thought to be until it is seen. Without it the class gives an empty grid of `--rows` its height. */
  likelyHeight?: number;
}

export interface NearTilesProps<Item> extends PartLook {
  items: readonly Item[];
  rowGap: number;
  /** Of a box around each tile. */
  tileClassName?: string;
  children: DrawItem<Item>;
}

/** Tiles that may reach much further down than the window: in parts, each a grid, which are built while they are near it. */
export const NearTiles = observer(function NearTiles<Item>(props: NearTilesProps<Item>) {
  const { items, rowGap, tileClassName, children, ...look } = props;
  const place = useRef<HTMLDivElement>(null);
  const isLong = items.length > FEW;
  const columns = useColumns(place, isLong, look.className);
  const size = Math.ceil(FEW / columns) * columns;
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

  /** The tiles from one number up to another, in parts of so many. */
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

/** How many columns the style sheet makes. Only a long list needs to know, so that its parts end with full rows. */
function useColumns(place: RefObject<HTMLElement | null>, isLong: boolean, className: string): number {
  const [columns, setColumns] = useState(1);
  useLayoutEffect(() => {
    if (!isLong) return;
    const tiles = place.current!;
    const count = () => {
      const part = tiles.getElementsByClassName(className)[0];
      // Nothing is laid out in a page that is hidden.
      if (part && part.clientWidth > 0) setColumns(getComputedStyle(part).gridTemplateColumns.split(' ').length);
    };
    count();
    // Other columns make tiles of another size.
    const observer = new ResizeObserver(count);
    observer.observe(tiles);
    return () => observer.disconnect();
  }, [place, isLong, className]);
  return columns;
}

interface NearPartProps extends PartLook {
  items: readonly unknown[];
  rows: number;
  /** It holds parts, not tiles. */
  isSection: boolean;
  children: () => ReactNode;
}

const NearPart = observer(function NearPart(props: NearPartProps) {
  const { items, rows, isSection, className, likelyHeight, children } = props;
  const part = useRef<HTMLDivElement>(null);
  const [height, setHeight] = useState(likelyHeight && rows * likelyHeight);
  const isNear = useIsNear(part, (left) => likelyHeight && setHeight(left));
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
