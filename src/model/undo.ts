import { runInAction } from 'mobx';

/**
 * Call this before a change in several steps, and the returned function after it to get the undo function. Undoing
 * skips fields that were changed again since then.
 */
export function trackUndo<Edited extends object>(
  edited: Edited,
  /** The fields that the steps may change. */
  fields: readonly (keyof Edited)[],
): () => () => void {
  const valuesNow = () => fields.map((field) => edited[field]);
  const before = valuesNow();
  return () => {
    const after = valuesNow();
    return () =>
      runInAction(() => {
        for (const [index, field] of fields.entries()) {
          const isTaken = before[index] !== after[index] && edited[field] === after[index];
          if (isTaken) edited[field] = before[index]!;
        }
      });
  };
}

/** Makes a change and returns its undo function, which skips fields that were changed again since then. */
export function changeWithUndo<Edited extends object>(
  edited: Edited,
  fields: readonly (keyof Edited)[],
  change: () => void,
): () => void {
  const undoSoFar = trackUndo(edited, fields);
  runInAction(change);
  return undoSoFar();
}

export const combineUndos = (undos: readonly (() => void)[]) => () =>
  runInAction(() => {
    for (const undo of undos) undo();
  });
