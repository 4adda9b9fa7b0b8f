import { reaction } from 'mobx';
import { useEffect } from 'react';
import { useViews } from '../../toolkit/navigation/useViews';

/** Closes the surrounding page once its entry is deleted, here or on another device. Further changes would be lost. */
export function useCloseWhenGone<Entry>(list: readonly Entry[], entry: Entry) {
  const { close } = useViews();
  useEffect(() => {
    if (!list.includes(entry)) return;
    // Sorting removes an entry for a moment before it inserts the entry elsewhere.
    return reaction(
      () => list.includes(entry),
      (isThere) => isThere || close(),
      { delay: 1 },
    );
  }, [list, entry, close]);
}
