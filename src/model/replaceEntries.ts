import { runInAction } from 'mobx';

/** Puts others in place of all entries of a list, and gives the way back. What was added since stays. */
export function replaceEntries<Entry>(entries: Entry[], others: readonly Entry[]): () => void {
  const replaced = runInAction(() => entries.splice(0, entries.length, ...others));
  return () => {
    const added = entries.filter((entry) => !others.includes(entry));
    runInAction(() => entries.splice(0, entries.length, ...replaced, ...added));
  };
}
