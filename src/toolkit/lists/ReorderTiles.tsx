import { DndContext, type DragEndEvent, MouseSensor, TouchSensor, useSensor, useSensors } from '@dnd-kit/core';
import { restrictToParentElement } from '@dnd-kit/modifiers';
import { rectSwappingStrategy, SortableContext, useSortable } from '@dnd-kit/sortable';
import { CSS } from '@dnd-kit/utilities';
import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import { type DrawItem, ItemView } from './ItemView';
import { itemKeys } from './itemKeys';
import './ReorderTiles.css';
import { releasePresses } from './releasePresses';

export interface ReorderTilesProps<Item> {
  label: string;
  items: readonly Item[];
  /** Called with the positions of the dragged tile and of the tile that it was dropped on. */
  onExchange: (position: number, other: number) => void;
  children: DrawItem<Item>;
  /** Extra content after the last tile, such as an “Add” button. */
  end?: ReactNode;
}

/**
 * Small tiles that swap places when dragged with the mouse or after a long touch. The keyboard can't move them, because
 * its keys press the buttons on the tiles: offer a `ReorderList` elsewhere.
 */
export const ReorderTiles = observer(function ReorderTiles<Item>(props: ReorderTilesProps<Item>) {
  const { label, items, onExchange, children, end } = props;
  const keys = itemKeys(items);
  const sensors = useSensors(
    useSensor(MouseSensor, { activationConstraint: { distance: 8 } }),
    useSensor(TouchSensor, { activationConstraint: { delay: 300, tolerance: 8 } }),
  );
  const drop = ({ active, over }: DragEndEvent) => {
    if (over && over.id !== active.id) onExchange(keys.indexOf(String(active.id)), keys.indexOf(String(over.id)));
  };
  return (
    <DndContext
      sensors={sensors}
      modifiers={[restrictToParentElement]}
      onDragStart={({ activatorEvent: { target } }) => releasePresses((target as Element).ownerDocument)}
      onDragEnd={drop}
    >
      <SortableContext items={keys} strategy={rectSwappingStrategy}>
        <ul className="reorder-tiles" aria-label={label}>
          {items.map((item, index) => (
            <Tile key={keys[index]} id={keys[index]!}>
              <ItemView item={item} index={index} draw={children} />
            </Tile>
          ))}
          {end && <li>{end}</li>}
        </ul>
      </SortableContext>
    </DndContext>
  );
});

function Tile({ id, children }: { id: string; children: ReactNode }) {
  const { listeners = {}, setNodeRef, transform, transition, isDragging } = useSortable({ id });
  return (
    <li
      ref={setNodeRef}
      data-dragging={isDragging || undefined}
      style={{ transform: CSS.Translate.toString(transform), transition }}
      // Listens in the capture phase, because the button on a tile stops these events.
      onMouseDownCapture={(event) => listeners.onMouseDown?.(event)}
      onTouchStartCapture={(event) => listeners.onTouchStart?.(event)}
    >
      {children}
    </li>
  );
}
