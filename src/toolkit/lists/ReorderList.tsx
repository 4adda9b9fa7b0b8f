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
import type { ReactNode } from 'react';
import { editorIcon } from '../../catalogues/icons/editorIcons';
import { IconView } from '../controls/IconView';
import '../controls/Surface.css';
import { type DrawItem, ItemView } from './ItemView';
import { itemKeys } from './itemKeys';
import './ReorderList.css';
import { releasePresses } from './releasePresses';

export interface ReorderListProps<Item> {
  label: string;
  items: readonly Item[];
  /** What a screen reader calls the entry while it moves. */
  nameOf: (item: Item) => string;
  /** Called with the entry's position and the gap it was dropped in: gap 0 is above the first, gap 1 below it. */
  onDrop: (position: number, gap: number) => void;
  /** While an entry is dragged, show that it will change places with another instead of moving between them. */
  exchanges?: boolean;
  children: DrawItem<Item>;
}

/** Its rows are dragged by their handles, by a long touch anywhere, or with the space bar and the arrow keys. */
export const ReorderList = observer(function ReorderList<Item>(props: ReorderListProps<Item>) {
  const { label, items, nameOf, onDrop, exchanges = false, children } = props;
  const keys = itemKeys(items);
  // As they were last drawn: when a drop is told of, the entry may have its new place already.
  const drawn = items.slice();
  const sensors = useSensors(
    useSensor(PointerSensor),
    useSensor(TouchSensor, { activationConstraint: { delay: 400, tolerance: 8 } }),
    useSensor(KeyboardSensor, { coordinateGetter: sortableKeyboardCoordinates }),
  );

  const drop = ({ active, over }: DragEndEvent) => {
    const from = keys.indexOf(String(active.id));
    const to = keys.indexOf(String(over?.id));
    if (to >= 0 && to !== from) onDrop(from, to > from ? to + 1 : to);
  };

  const name = (id: UniqueIdentifier) => nameOf(drawn[keys.indexOf(String(id))]!);
  const place = (id: UniqueIdentifier) => `position ${keys.indexOf(String(id)) + 1} of ${keys.length}`;
  const announcements = {
    onDragStart: ({ active }: Pick<DragEndEvent, 'active'>) => `${name(active.id)} is lifted, ${place(active.id)}.`,
    onDragOver: ({ active, over }: DragEndEvent) =>
      over ? `${name(active.id)} is over ${place(over.id)}.` : undefined,
    onDragEnd: ({ active, over }: DragEndEvent) =>
      over ? `${name(active.id)} is dropped at ${place(over.id)}.` : undefined,
    onDragCancel: ({ active }: DragEndEvent) => `${name(active.id)} is back at ${place(active.id)}.`,
  };

  return (
    <DndContext
      sensors={sensors}
      modifiers={[restrictToVerticalAxis, restrictToParentElement]}
      accessibility={{ announcements }}
      onDragStart={({ activatorEvent }) => activatorEvent.type === 'touchstart' && releasePresses(document)}
      onDragEnd={drop}
    >
      <SortableContext items={keys} strategy={exchanges ? rectSwappingStrategy : verticalListSortingStrategy}>
        <ul aria-label={label}>
          {items.map((item, index) => (
            <ReorderRow key={keys[index]} id={keys[index]!} nameOf={() => nameOf(item)}>
              <ItemView item={item} index={index} draw={children} />
            </ReorderRow>
          ))}
        </ul>
      </SortableContext>
    </DndContext>
  );
});

interface ReorderRowProps {
  id: string;
  nameOf: () => string;
  children: ReactNode;
}

/** Follows its own name, so that a letter typed into a title redraws one row. */
const ReorderRow = observer(function ReorderRow({ id, nameOf, children }: ReorderRowProps) {
  const row = useSortable({ id });
  const { onTouchStart, ...handle } = row.listeners ?? {};
  return (
    <li
      ref={row.setNodeRef}
      className="reorder-row surface"
      data-dragging={row.isDragging || undefined}
      style={{ transform: CSS.Translate.toString(row.transform), transition: row.transition }}
      onTouchStart={(event) => onTouchStart?.(event)}
    >
      <div className="reorder-row-content">{children}</div>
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
    </li>
  );
});
