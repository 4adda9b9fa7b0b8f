import { runInAction } from 'mobx';

/** Makes a change at once, and gives the way back. What was chosen since then stays. */
export function reversibly<Edited extends object>(
  edited: Edited,
  /** That may change with it. */
  fields: readonly (keyof Edited)[],
  change: () => void,
): () => void {
  const valuesNow = () => fields.map((field) => edited[field]);
  const before = valuesNow();
  runInAction(change);
  const after = valuesNow();
  return () =>
    runInAction(() => {
      for (const [index, field] of fields.entries()) {
        const isTaken = before[index] !== after[index] && edited[field] === after[index];
        if (isTaken) edited[field] = before[index]!;
      }
    });
}

/** Several ways back as one. */
export const oneWayBack = (waysBack: readonly (() => void)[]) => () =>
  runInAction(() => {
    for (const goBack of waysBack) goBack();
  });
