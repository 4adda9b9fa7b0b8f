import { observable, runInAction } from 'mobx';
import { useLayoutEffect } from 'react';

/** What has a form open, and isn't accepted yet, by the list that it is going to join. */
const newEntries = observable.map<readonly object[], object>([], { deep: false });

/** Lets previews show a new entry while the owner still says what it shall be. */
export function useNewEntry(entries: readonly object[], entry: object) {
  useLayoutEffect(() => {
    runInAction(() => newEntries.set(entries, entry));
    return () => runInAction(() => void newEntries.delete(entries));
  }, [entries, entry]);
}

/** For previews: the entries, with the one that is being added to them. */
export function withNewEntry<Entry extends object>(entries: readonly Entry[]): readonly Entry[] {
  const entry = newEntries.get(entries) as Entry | undefined;
  return entry && !entries.includes(entry) ? [...entries, entry] : entries;
}
