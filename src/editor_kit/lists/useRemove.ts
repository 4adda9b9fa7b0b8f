import { useMessages } from '../../toolkit/overlays/useMessages';

/** Takes an entry out of its list at once, and offers to put it back. */
export function useRemove<Entry>(list: Entry[]) {
  const messages = useMessages();
  return (entry: Entry) => {
    const position = list.indexOf(entry);
    if (position < 0) return;
    list.splice(position, 1);
    messages.offerUndo('Deleted', () => list.splice(position, 0, entry));
  };
}
