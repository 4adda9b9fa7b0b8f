import { reaction } from 'mobx';
import { useEffect } from 'react';
import { useViews } from '../../toolkit/navigation/useViews';

/**
 * Closes the surrounding page, and all that was opened from it, once its entry is deleted here or on another device.
 * Further changes to the entry would be lost.
 */
export function useCloseWhenGone<Entry>(list: readonly Entry[], entry: Entry) {
  const { close } = useViews();
  useEffect(() => {
    if (!list.includes(entry)) return;
    // The delay is for sorting, which removes an entry for a moment before it inserts the entry elsewhere.
    return reaction(
      () => list.includes(entry),
      (isThere) => isThere || close(),
      { delay: 1 },
    );
  }, [list, entry, close]);
}
