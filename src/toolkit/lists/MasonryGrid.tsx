import { observer } from 'mobx-react-lite';
import { type DrawItem, ItemView } from './ItemView';
import { itemKeys } from './itemKeys';
import './MasonryGrid.css';

export interface MasonryGridProps<Item> {
  items: readonly Item[];
  columns: number;
  gap: number | string;
  children: DrawItem<Item>;
}

/** Cells fill the columns in turn, whatever their height, so that no cell changes its column when another one grows. */
export const MasonryGrid = observer(function MasonryGrid<Item>(props: MasonryGridProps<Item>) {
  const { items, columns, gap, children } = props;
  const keys = itemKeys(items);
  return (
    <div className="masonry-grid" style={{ gap }}>
      {Array.from({ length: columns }, (_, column) => (
        <div key={column} style={{ gap }}>
          {items.map(
            (item, index) =>
              index % columns === column && (
                <div key={keys[index]}>
                  <ItemView item={item} index={index} draw={children} />
                </div>
              ),
          )}
        </div>
      ))}
    </div>
  );
});
