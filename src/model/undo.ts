import { runInAction } from 'mobx';
import { type Assigned, followAssignments } from './assignments';
import { copyOf, isUnchanged } from './record';

/** A function that takes a change back. `isOver` tells, for observers, that nothing of the change is left. */
export interface Undo {
  (): void;
  isOver?: () => boolean;
  assigned?: readonly Assigned[];
}

/**
 * Makes a change. The returned function takes back what it has assigned to records and themes, but nothing that was
 * changed again since then. It leaves lists whose entries have changed as they are; `replaceEntries` can undo that. For a
 * change in several steps, such as a drag, pass the function for the `earlier` ones.
 */
export function changeWithUndo(change: () => void, earlier?: Undo): Undo {
  const assigned = followAssignments(change, earlier?.assigned ?? []);
  // A record that was added stays once it is edited. One that has replaced another gives way to that all the same.
  const after = assigned.map(({ record, field, before }) => (before ? record[field] : copyOf(record[field])));
  const left = () =>
    assigned.filter(
      ({ record, field, before }, index) => record[field] !== before && isUnchanged([record[field]], [after[index]]),
    );
  const undo = () =>
    runInAction(() => {
      for (const { record, field, before } of left()) record[field] = before;
    });
  return Object.assign(undo, { assigned, isOver: () => left().length === 0 });
}

export function combineUndos(undos: readonly Undo[]): Undo {
  const undoAll = () =>
    runInAction(() => {
      for (const undo of undos) undo();
    });
  return Object.assign(undoAll, { isOver: () => undos.every(({ isOver }) => isOver?.()) });
}
