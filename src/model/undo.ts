import { runInAction } from 'mobx';

/** A function that takes a change back. `isOver` tells, for observers, that nothing of the change is left. */
export interface Undo {
  (): void;
  isOver?: () => boolean;
}

/**
 * Call this before a change in several steps, and the returned function after it to get the undo function. Undoing
 * skips fields that were changed again since then.
 */
export function trackUndo<Edited extends object>(
  edited: Edited,
  /** The fields that the steps may change. */
  fields: readonly (keyof Edited)[],
): () => Undo {
  const valuesNow = () => fields.map((field) => edited[field]);
  const before = valuesNow();
  return () => {
    const after = valuesNow();
    const isTaken = (field: keyof Edited, index: number) =>
      before[index] !== after[index] && edited[field] === after[index];
    const undo = () =>
      runInAction(() => {
        for (const [index, field] of fields.entries()) if (isTaken(field, index)) edited[field] = before[index]!;
      });
    return Object.assign(undo, { isOver: () => !fields.some(isTaken) });
  };
}

/** Makes a change and returns its undo function, which skips fields that were changed again since then. */
export function changeWithUndo<Edited extends object>(
  edited: Edited,
  fields: readonly (keyof Edited)[],
  change: () => void,
): Undo {
  const undoSoFar = trackUndo(edited, fields);
  runInAction(change);
  return undoSoFar();
}

export function combineUndos(undos: readonly Undo[]): Undo {
  const undoAll = () =>
    runInAction(() => {
      for (const undo of undos) undo();
    });
  return Object.assign(undoAll, { isOver: () => undos.every(({ isOver }) => isOver?.()) });
}
