import { observable, runInAction } from 'mobx';
import { useLayoutEffect } from 'react';

/** New entries whose form is still open, by the list that they will join. */
const newEntries = observable.map<readonly object[], object>([], { deep: false });

/** Lets previews show a new entry before the owner has accepted it. */
export function useNewEntry(entries: readonly object[], entry: object) {
  useLayoutEffect(() => {
    runInAction(() => newEntries.set(entries, entry));
    return () => runInAction(() => void newEntries.delete(entries));
  }, [entries, entry]);
}

/** For previews: also includes the new entry whose form is still open. */
export function withNewEntry<Entry extends object>(entries: readonly Entry[]): readonly Entry[] {
  const entry = newEntries.get(entries) as Entry | undefined;
  return entry && !entries.includes(entry) ? [...entries, entry] : entries;
}
