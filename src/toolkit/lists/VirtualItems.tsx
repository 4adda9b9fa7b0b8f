import { observer } from 'mobx-react-lite';
import {
  type KeyboardEvent,
  type MouseEvent,
  type Ref,
  useEffectEvent,
  useId,
  useImperativeHandle,
  useLayoutEffect,
  useRef,
  useState,
} from 'react';
import { flushSync } from 'react-dom';
import { useFromSize } from '../layouts/useFromSize';
import type { DrawItem } from './ItemView';
import './VirtualItems.css';

export interface ListHandle {
  /** Scrolls no further than needed to show the entry. */
  scrollTo(index: number): void;
}

export interface VirtualItemsProps<Item> {
  label: string;
  items: readonly Item[];
  isSelected?: (item: Item) => boolean;
  /** Opens the list at its selected entry instead of the top. */
  startsAtSelected?: boolean;
  onPick: (item: Item, index: number) => void;
  children: DrawItem<Item>;
  ref?: Ref<ListHandle>;
}

/** Both functions receive the width of the list in pixels. */
interface Rows {
  columns: (width: number) => number;
  rowHeight: (width: number) => number;
}

const sizeOf = (width: number, height: number) => ({ width, height });

/** Renders only the entries in view and half a screen above and below, so that a list can have any length. */
export function VirtualItems<Item>(props: VirtualItemsProps<Item> & Rows) {
  const { label, items, isSelected, startsAtSelected, onPick, children, ref } = props;
  const id = useId();
  const list = useRef<HTMLDivElement>(null);
  const size = useFromSize(list, sizeOf);
  const [topRow, setTopRow] = useState(0);
  const [start] = useState(() => (startsAtSelected && isSelected ? Math.max(0, items.findIndex(isSelected)) : 0));
  const [active, setActive] = useState(start);

  const columns = props.columns(size.width);
  const rowHeight = Math.max(1, props.rowHeight(size.width));
  const rows = Math.ceil(items.length / columns);
  const rowsInView = Math.ceil(size.height / rowHeight);
  const spare = Math.ceil(rowsInView / 2);
  const firstRow = Math.max(0, Math.min(topRow, rows - rowsInView) - spare);
  const lastRow = Math.min(rows, topRow + rowsInView + 1 + spare);
  const first = firstRow * columns;
  const drawn = items.slice(first, lastRow * columns);

  const scrollTo = (index: number) => {
    const element = list.current!;
    const top = Math.floor(index / columns) * rowHeight;
    element.scrollTop = Math.min(top, Math.max(element.scrollTop, top + rowHeight - element.clientHeight));
  };
  useImperativeHandle(ref, () => ({ scrollTo }));

  const isMeasured = size.width > 0;
  const showStart = useEffectEvent(() => {
    const rowsAbove = Math.floor(start / columns);
    list.current!.scrollTop = (rowsAbove + 0.5) * rowHeight - size.height / 2;
  });
  useLayoutEffect(() => {
    if (isMeasured) showStart();
  }, [isMeasured]);

  const followScroll = () => {
    const row = Math.floor(list.current!.scrollTop / rowHeight);
    if (row !== topRow) flushSync(() => setTopRow(row));
  };

  const pick = (index: number) => {
    setActive(index);
    onPick(items[index]!, index);
  };

  const pickTouched = (event: MouseEvent) => {
    const option = (event.target as Element).closest('[aria-posinset]');
    if (option) pick(Number(option.getAttribute('aria-posinset')) - 1);
  };

  const pressKey = (event: KeyboardEvent) => {
    const screen = Math.max(1, rowsInView - 1) * columns;
    const moves: Record<string, number> = {
      ArrowUp: active - columns,
      ArrowDown: active + columns,
      ...(columns > 1 && { ArrowLeft: active - 1, ArrowRight: active + 1 }),
      PageUp: active - screen,
      PageDown: active + screen,
      Home: 0,
      End: items.length - 1,
    };
    const target = moves[event.key];
    if (target !== undefined) {
      const index = Math.max(0, Math.min(target, items.length - 1));
      setActive(index);
      scrollTo(index);
    } else if ((event.key === 'Enter' || event.key === ' ') && items.length > 0) {
      pick(active);
    } else {
      return;
    }
    event.preventDefault();
  };

  return (
    <div
      ref={list}
      className="virtual-items"
      role="listbox"
      aria-label={label}
      aria-activedescendant={`${id}${active}`}
      tabIndex={0}
      onScroll={followScroll}
      onClick={pickTouched}
      onKeyDown={pressKey}
    >
      <div role="presentation" style={{ height: rows * rowHeight }}>
        <div role="presentation" style={{ height: firstRow * rowHeight }} />
        <div
          role="presentation"
          className="virtual-items-drawn"
          style={{
            height: (lastRow - firstRow) * rowHeight,
            top: `min(0px, 100% - ${(lastRow - firstRow) * rowHeight}px)`,
            bottom: `min(0px, 100% - ${(lastRow - firstRow) * rowHeight}px)`,
            gridTemplateColumns: `repeat(${columns}, 1fr)`,
            gridAutoRows: rowHeight,
          }}
        >
          {drawn.map((item, place) => (
            <VirtualItem
              key={first + place}
              id={`${id}${first + place}`}
              item={item}
              index={first + place}
              count={items.length}
              isActive={first + place === active}
              isSelected={isSelected}
              draw={children}
            />
          ))}
        </div>
      </div>
    </div>
  );
}

interface VirtualItemProps<Item> {
  id: string;
  item: Item;
  index: number;
  count: number;
  isActive: boolean;
  isSelected: ((item: Item) => boolean) | undefined;
  draw: DrawItem<Item>;
}

const VirtualItem = observer(function VirtualItem<Item>(props: VirtualItemProps<Item>) {
  const { id, item, index, count, isActive, isSelected, draw } = props;
  return (
    <div
      id={id}
      className="virtual-item"
      role="option"
      tabIndex={-1}
      aria-setsize={count}
      aria-posinset={index + 1}
      aria-selected={isSelected?.(item) ?? false}
      data-active={isActive || undefined}
    >
      {draw(item, index)}
    </div>
  );
});
