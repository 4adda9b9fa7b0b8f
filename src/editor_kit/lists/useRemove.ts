import { useToasts } from '../../toolkit/overlays/useToasts';

/** Takes an entry out of its list at once, and offers to put it back. */
export function useRemove<Entry>(list: Entry[]) {
  const toasts = useToasts();
  return (entry: Entry) => {
    const position = list.indexOf(entry);
    if (position < 0) return;
    list.splice(position, 1);
    toasts.offerUndo('Deleted', () => list.splice(position, 0, entry));
  };
}
