import { useToasts } from '../../toolkit/overlays/useToasts';

/** Deletes an entry without a question, and offers "Undo". */
export function useDeleteWithUndo<Entry>(list: Entry[]) {
  const toasts = useToasts();
  return (entry: Entry) => {
    const position = list.indexOf(entry);
    if (position < 0) return;
    list.splice(position, 1);
    toasts.offerUndo('Deleted', () => list.splice(position, 0, entry));
  };
}
