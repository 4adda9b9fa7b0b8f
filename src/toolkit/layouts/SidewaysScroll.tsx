import { observer } from 'mobx-react-lite';
import type { CSSProperties, PointerEvent as ReactPointerEvent } from 'react';
import { type DrawItem, ItemView } from '../lists/ItemView';
import { itemKeys } from '../lists/itemKeys';
import { releasePresses } from '../lists/releasePresses';
import './SidewaysScroll.css';
import { lengthOf } from './sizes';
import { type Columns, useNearColumns } from './useNearColumns';

export interface SidewaysScrollProps<Item> {
  items: readonly Item[];
  height: number;
  columns: Columns;
  style: CSSProperties;
  tileStyle?: (index: number) => CSSProperties;
  /** Style of the spacer that replaces the columns `from` to `to` while they are too far away to be built. */
  roomStyle: (from: number, to: number) => CSSProperties;
  children: DrawItem<Item>;
}

/** A strip of tiles that scrolls sideways, with a mouse by dragging. */
export const SidewaysScroll = observer(function SidewaysScroll<Item>(props: SidewaysScrollProps<Item>) {
  const { items, height, columns, style, tileStyle, roomStyle, children } = props;
  const { count, from, to, followScroll } = useNearColumns(items, columns);
  const keys = itemKeys(items);
  const first = from * columns.rows;
  return (
    <div className="sideways-room">
      <div
        className="sideways-scroll"
        style={{ ...style, height: lengthOf(height) }}
        onPointerDown={dragWithMouse}
        onScroll={followScroll}
      >
        {from > 0 && <div style={roomStyle(0, from)} />}
        {items.slice(first, to * columns.rows).map((item, place) => (
          <div key={keys[first + place]} className="sideways-tile" style={tileStyle?.(first + place)}>
            <ItemView item={item} index={first + place} draw={children} />
          </div>
        ))}
        {to < count && <div style={roomStyle(to, count)} />}
      </div>
    </div>
  );
});

function dragWithMouse({ currentTarget: strip, clientX, pointerType, button }: ReactPointerEvent<HTMLElement>) {
  if (pointerType !== 'mouse' || button !== 0) return;
  const { ownerDocument } = strip;
  const { scrollLeft } = strip;
  const listening = new AbortController();
  let isDragged = false;
  const listen = <Type extends keyof DocumentEventMap>(type: Type, react: (event: DocumentEventMap[Type]) => void) =>
    ownerDocument.addEventListener(type, react, { capture: true, signal: listening.signal });

  listen('pointermove', (event) => {
    if (!isDragged && Math.abs(event.clientX - clientX) < 6) return;
    if (!isDragged) releasePresses(ownerDocument);
    isDragged = true;
    strip.scrollLeft = scrollLeft + clientX - event.clientX;
  });
  listen('dragstart', (event) => event.preventDefault());
  listen('click', (event) => isDragged && event.stopPropagation());
  // The click that ends a drag comes right after `pointerup`, and must still be stopped.
  listen('pointerup', () => setTimeout(() => listening.abort()));
}
