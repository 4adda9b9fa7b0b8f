import { observer } from 'mobx-react-lite';
import { useLayoutEffect, useRef } from 'react';
import { type DrawItem, ItemView } from './ItemView';
import { itemKeys } from './itemKeys';
import './MasonryGrid.css';

export interface MasonryGridProps<Item> {
  items: readonly Item[];
  columns: number;
  gap: number;
  children: DrawItem<Item>;
}

/** Columns of cells of any height. A cell stays in its column when it or another one grows. */
export const MasonryGrid = observer(function MasonryGrid<Item>({
  items,
  columns,
  gap,
  children,
}: MasonryGridProps<Item>) {
  const grid = useRef<HTMLDivElement>(null);
  const keys = itemKeys(items);
  const order = keys.join();

  // biome-ignore lint/correctness/useExhaustiveDependencies: other cells are to be placed anew
  useLayoutEffect(() => {
    const cells = [...grid.current!.children] as HTMLElement[];
    const columnOf = new Map<HTMLElement, number>();
    const place = () => {
      const heights = Array<number>(Math.max(1, columns)).fill(0);
      for (const cell of cells) {
        const column = columnOf.get(cell) ?? heights.indexOf(Math.min(...heights));
        columnOf.set(cell, column);
        const height = cell.offsetHeight + gap;
        heights[column]! += height;
        cell.style.gridColumn = `${column + 1}`;
        cell.style.gridRowEnd = `span ${Math.max(1, height)}`;
      }
    };
    place();
    const observer = new ResizeObserver(place);
    for (const cell of cells) observer.observe(cell);
    return () => observer.disconnect();
  }, [order, columns, gap]);

  return (
    <div
      ref={grid}
      className="masonry-grid"
      style={{
        gridTemplateColumns: `repeat(${Math.max(1, columns)}, minmax(0, 1fr))`,
        columnGap: gap,
        marginBottom: -gap,
      }}
    >
      {items.map((item, index) => (
        <div key={keys[index]}>
          <ItemView item={item} index={index} draw={children} />
        </div>
      ))}
    </div>
  );
});
