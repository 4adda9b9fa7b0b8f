import { UNREADABLE } from '../../model/record';
import { useViews } from '../../toolkit/navigation/useViews';
import { ConfirmDialog } from '../../toolkit/overlays/ConfirmDialog';
import type { EditedList } from './editEntry';
import { useDeleteWithUndo } from './useDeleteWithUndo';

function aboutLinks(places: readonly string[] = []) {
  const named = new Intl.ListFormat('en').format(places);
  return named && <p>{`${named[0]!.toUpperCase()}${named.slice(1)} ${places.length > 1 ? 'link' : 'links'} to it.`}</p>;
}

/** Asks before deleting if the list has `asksToDelete`. */
export function useDelete<Entry extends object>({ entries, kind }: EditedList<Entry>) {
  const views = useViews();
  const remove = useDeleteWithUndo(entries);
  return async (entry: Entry) => {
    const { titleOf, asksToDelete, linkedFrom } = kind;
    const name = titleOf(entry);
    const usual = {
      title: 'Delete',
      question: `Are you sure you want to delete ${name === UNREADABLE ? 'this entry' : name}`,
    };
    const { title, question } = typeof asksToDelete === 'object' ? asksToDelete : usual;
    const dialog = (
      <ConfirmDialog title={title}>
        <p>{question}</p>
        {aboutLinks(linkedFrom?.(entry))}
      </ConfirmDialog>
    );
    if (!asksToDelete || (await views.open<boolean>(dialog))) remove(entry);
  };
}
