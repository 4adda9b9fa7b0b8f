import { runInAction } from 'mobx';

/** Replaces all entries of a list. The returned function undoes this, and keeps entries that were added since then. */
export function replaceEntries<Entry>(entries: Entry[], others: readonly Entry[]): () => void {
  const replaced = runInAction(() => entries.splice(0, entries.length, ...others));
  return () => {
    const added = entries.filter((entry) => !others.includes(entry));
    runInAction(() => entries.splice(0, entries.length, ...replaced, ...added));
  };
}
