import { runInAction } from 'mobx';

/**
 * For a change in several steps: the returned function is called after the last of them, and gives the function that undoes
 * them all. Fields that were changed again since then stay as they are.
 */
export function trackUndo<Edited extends object>(
  edited: Edited,
  /** That may change. */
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

/** Makes a change at once, and gives the function that undoes it, as `trackUndo` does. */
export function changeWithUndo<Edited extends object>(
  edited: Edited,
  fields: readonly (keyof Edited)[],
  change: () => void,
): () => void {
  const wayBack = trackUndo(edited, fields);
  runInAction(change);
  return wayBack();
}

/** Undoes several changes as one. */
export const combineUndos = (waysBack: readonly (() => void)[]) => () =>
  runInAction(() => {
    for (const goBack of waysBack) goBack();
  });
