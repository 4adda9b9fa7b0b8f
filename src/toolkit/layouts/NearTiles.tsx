import { observer } from 'mobx-react-lite';
import { type CSSProperties, type ReactNode, type RefObject, useLayoutEffect, useRef, useState } from 'react';
import { type DrawItem, ItemView } from '../lists/ItemView';
import { itemKeys } from '../lists/itemKeys';
import { indexOfEdited } from '../navigation/edited';
import './NearTiles.css';
import { lengthOf } from './sizes';
import { useIsNear } from './useIsNear';

/** Up to so many tiles are built as a whole. */
const FEW = 12;
/** The browser watches each part, and takes its time for thousands. */
const MOST_PARTS = 100;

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
  const columns = useColumns(place, isLong);
  const size = isLong ? Math.ceil(Math.max(FEW, items.length / MOST_PARTS) / columns) * columns : FEW;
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

  return (
    <div ref={place} className="near-tiles" style={{ rowGap: lengthOf(rowGap) }}>
      {!isLong && <div className={look.className}>{items.map(drawTile)}</div>}
      {isLong &&
        Array.from({ length: Math.ceil(items.length / size) }, (_, part) => {
          const first = part * size;
          const tiles = items.slice(first, first + size);
          return (
            <NearPart key={part} {...look} items={tiles} rows={Math.ceil(tiles.length / columns)}>
              {() => tiles.map((item, index) => drawTile(item, first + index))}
            </NearPart>
          );
        })}
    </div>
  );
});

/** As the style sheet decides, where that matters. */
function useColumns(place: RefObject<HTMLElement | null>, isLong: boolean): number {
  const [columns, setColumns] = useState(1);
  useLayoutEffect(() => {
    if (!isLong) return;
    const part = place.current!.firstElementChild!;
    const count = () => {
      // Nothing is laid out in a page that is hidden.
      if (part.clientWidth > 0) setColumns(getComputedStyle(part).gridTemplateColumns.split(' ').length);
    };
    count();
    // Other columns make tiles of another size.
    const observer = new ResizeObserver(count);
    observer.observe(part);
    return () => observer.disconnect();
  }, [place, isLong]);
  return columns;
}

interface NearPartProps extends PartLook {
  items: readonly unknown[];
  rows: number;
  children: () => ReactNode;
}

const NearPart = observer(function NearPart({ items, rows, className, likelyHeight, children }: NearPartProps) {
  const part = useRef<HTMLDivElement>(null);
  const [height, setHeight] = useState(likelyHeight && rows * likelyHeight);
  const isNear = useIsNear(part, (left) => likelyHeight && setHeight(left));
  const isBuilt = isNear || indexOfEdited(items) >= 0;
  return (
    <div
      ref={part}
      className={className}
      style={{ '--rows': rows, height: isBuilt ? undefined : height } as CSSProperties}
    >
      {isBuilt && children()}
    </div>
  );
});
