import {
  DndContext,
  type DragEndEvent,
  KeyboardSensor,
  PointerSensor,
  TouchSensor,
  type UniqueIdentifier,
  useSensor,
  useSensors,
} from '@dnd-kit/core';
import { restrictToParentElement, restrictToVerticalAxis } from '@dnd-kit/modifiers';
import {
  rectSwappingStrategy,
  SortableContext,
  sortableKeyboardCoordinates,
  useSortable,
  verticalListSortingStrategy,
} from '@dnd-kit/sortable';
import { CSS } from '@dnd-kit/utilities';
import { observer } from 'mobx-react-lite';
import { type ReactNode, useCallback, useLayoutEffect, useRef } from 'react';
import { editorIcon } from '../../catalogues/icons/editorIcons';
import { IconView } from '../controls/IconView';
import '../controls/Surface.css';
import { type DrawItem, ItemView } from './ItemView';
import { itemKeys } from './itemKeys';
import { keepRowInView } from './keepRowInView';
import { NearRow } from './NearRow';
import './ReorderList.css';
import { releasePresses } from './releasePresses';

export interface ReorderListProps<Item> {
  label: string;
  items: readonly Item[];
  /** Names an entry for screen readers while it is dragged. */
  nameOf: (item: Item) => string;
  /** `position` is the entry's old index. `gap` is where it was dropped: 0 above the first entry, 1 below it. */
  onDrop: (position: number, gap: number) => void;
  /** Shows and announces that the dragged entry swaps places with another one; `onDrop` has to swap them. */
  swapsOnDrop?: boolean;
  children: DrawItem<Item>;
}

/** Number of rows that are always drawn. */
const FIRST_ROWS = 30;

/** Scrolls in fewer and longer steps than usual, since slow devices can't follow 200 a second. */
const autoScroll = { interval: 25, acceleration: 40 };

/**
 * Rows are dragged by their handle, by a long touch anywhere, or with the space bar and the arrow keys. Only rows near
 * the viewport are rendered, so the list may have thousands.
 */
export const ReorderList = observer(function ReorderList<Item>(props: ReorderListProps<Item>) {
  const { label, items, nameOf, onDrop, swapsOnDrop = false, children } = props;
  const keys = itemKeys(items);
  // Keeps the order that was last rendered: when a drop is announced, `items` may have changed already.
  const drawn = items.slice();
  const sensors = useSensors(
    useSensor(PointerSensor),
    useSensor(TouchSensor, { activationConstraint: { delay: 400, tolerance: 8 } }),
    useSensor(KeyboardSensor, { coordinateGetter: sortableKeyboardCoordinates }),
  );

  const list = useRef<HTMLUListElement>(null);
  const before = useRef(keys);
  const letGo = useRef(() => {});
  useLayoutEffect(() => {
    const isOneMore = keys.length === before.current.length + 1 && keys.at(-1) !== before.current.at(-1);
    before.current = keys;
    if (!isOneMore) return;
    letGo.current();
    // Scrolls at once, since the page of the new entry may cover the list in the next moment.
    letGo.current = keepRowInView(list.current!.lastElementChild!);
  });

  const drop = ({ active, over }: DragEndEvent) => {
    const from = keys.indexOf(String(active.id));
    const to = keys.indexOf(String(over?.id));
    if (to >= 0 && to !== from) onDrop(from, to > from ? to + 1 : to);
  };

  const name = (id: UniqueIdentifier) => nameOf(drawn[keys.indexOf(String(id))]!);
  const place = (id: UniqueIdentifier) => `position ${keys.indexOf(String(id)) + 1} of ${keys.length}`;
  const noteOver = (id: UniqueIdentifier, over: UniqueIdentifier) =>
    swapsOnDrop && over !== id ? `Changes places with “${name(over)}”` : '';
  const announcements = {
    onDragStart: ({ active }: Pick<DragEndEvent, 'active'>) => `${name(active.id)} is lifted, ${place(active.id)}.`,
    onDragOver: ({ active, over }: DragEndEvent) =>
      over ? `${name(active.id)} is over ${place(over.id)}. ${noteOver(active.id, over.id)}` : undefined,
    onDragEnd: ({ active, over }: DragEndEvent) =>
      over ? `${name(active.id)} is dropped at ${place(over.id)}.` : undefined,
    onDragCancel: ({ active }: DragEndEvent) => `${name(active.id)} is back at ${place(active.id)}.`,
  };

  return (
    <DndContext
      sensors={sensors}
      modifiers={[restrictToVerticalAxis, restrictToParentElement]}
      accessibility={{ announcements }}
      autoScroll={autoScroll}
      onDragStart={({ activatorEvent: { type, target } }) =>
        type === 'touchstart' && releasePresses((target as Element).ownerDocument)
      }
      onDragEnd={drop}
    >
      <SortableContext items={keys} strategy={swapsOnDrop ? rectSwappingStrategy : verticalListSortingStrategy}>
        <ul ref={list} className="reorder-list" aria-label={label}>
          {items.map((item, index) => (
            <NearRow key={keys[index]} isAlwaysDrawn={index < FIRST_ROWS}>
              <ReorderRow id={keys[index]!} nameOf={() => nameOf(item)} noteOver={noteOver}>
                <ItemView item={item} index={index} draw={children} />
              </ReorderRow>
            </NearRow>
          ))}
        </ul>
      </SortableContext>
    </DndContext>
  );
});

interface ReorderRowProps {
  id: string;
  nameOf: () => string;
  /** Returns the text that is shown and announced while entry `id` is dragged over entry `over`. */
  noteOver: (id: UniqueIdentifier, over: UniqueIdentifier) => string;
  children: ReactNode;
}

/** Each row observes its own name, so that typing in a title renders only that row again. */
const ReorderRow = observer(function ReorderRow({ id, nameOf, noteOver, children }: ReorderRowProps) {
  const row = useSortable({ id });
  const { setNodeRef } = row;
  // The row is dragged within its parent, which must be the whole list.
  const setPlace = useCallback(
    (content: HTMLElement | null) => setNodeRef(content?.parentElement ?? null),
    [setNodeRef],
  );
  const note = row.isDragging && row.over && noteOver(id, row.over.id);
  const { onTouchStart, ...handle } = row.listeners ?? {};
  return (
    <div
      ref={setPlace}
      className="reorder-row surface"
      data-dragging={row.isDragging || undefined}
      style={{ transform: CSS.Translate.toString(row.transform), transition: row.transition }}
      onTouchStart={(event) => onTouchStart?.(event)}
    >
      <div className="reorder-row-content">{children}</div>
      {note && (
        <span className="reorder-note" data-below={row.overIndex === 0 || undefined}>
          {note}
        </span>
      )}
      <button
        type="button"
        ref={row.setActivatorNodeRef}
        className="reorder-handle"
        aria-label={`Move ${nameOf()}`}
        aria-describedby={row.attributes['aria-describedby']}
        {...handle}
        onTouchStart={(event) => event.stopPropagation()}
      >
        <IconView icon={editorIcon('reorder')} />
      </button>
    </div>
  );
});
