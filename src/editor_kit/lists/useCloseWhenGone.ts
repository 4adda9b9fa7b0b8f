import { reaction } from 'mobx';
import { useEffect } from 'react';
import { useViews } from '../../toolkit/navigation/useViews';

/**
 * Closes the page around, with all that was opened from it, when its entry has left the list: deleted here, or on another
 * device. Nothing would come of further changes.
 */
export function useCloseWhenGone<Entry>(list: readonly Entry[], entry: Entry) {
  const { close } = useViews();
  useEffect(() => {
    if (!list.includes(entry)) return;
    // An entry that changes places may be gone for a moment.
    return reaction(
      () => list.includes(entry),
      (isThere) => isThere || close(),
      { delay: 1 },
    );
  }, [list, entry, close]);
}
