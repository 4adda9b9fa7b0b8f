import { useToasts } from '../../toolkit/overlays/useToasts';

/** Deletes an entry without a question, and offers "Undo". `nameOf` may give an empty name. */
export function useDeleteWithUndo<Entry>(list: Entry[], nameOf: (entry: Entry) => string) {
  const toasts = useToasts();
  return (entry: Entry) => {
    const position = list.indexOf(entry);
    if (position < 0) return;
    const name = nameOf(entry);
    list.splice(position, 1);
    toasts.offerUndo(name ? `“${name}” deleted` : 'Deleted', () => list.splice(position, 0, entry));
  };
}
