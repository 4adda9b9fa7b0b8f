import { runInAction } from 'mobx';

/**
 * For a change in several steps. What it gives is called after the last one, and gives the way back. What was chosen since
 * then stays.
 */
export function noteFields<Edited extends object>(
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

/** Makes a change at once, and gives the way back, as `noteFields` does. */
export function reversibly<Edited extends object>(
  edited: Edited,
  fields: readonly (keyof Edited)[],
  change: () => void,
): () => void {
  const wayBack = noteFields(edited, fields);
  runInAction(change);
  return wayBack();
}

/** Several ways back as one. */
export const oneWayBack = (waysBack: readonly (() => void)[]) => () =>
  runInAction(() => {
    for (const goBack of waysBack) goBack();
  });
