import { UNREADABLE } from '../../model/record';
import { useViews } from '../../toolkit/navigation/useViews';
import { ConfirmDialog } from '../../toolkit/overlays/ConfirmDialog';
import type { EditedList } from './editEntry';
import { useDeleteWithUndo } from './useDeleteWithUndo';

/** Asks before deleting if the list has `asksToDelete`. */
export function useDelete<Entry extends object>({ entries, kind }: EditedList<Entry>) {
  const views = useViews();
  const remove = useDeleteWithUndo(entries);
  return async (entry: Entry) => {
    const { titleOf, asksToDelete, warning } = kind;
    const name = titleOf(entry);
    const usual = {
      title: 'Delete',
      question: `Are you sure you want to delete ${name === UNREADABLE ? 'this entry' : name}`,
    };
    const { title, question } = typeof asksToDelete === 'object' ? asksToDelete : usual;
    const moreToKnow = warning?.(entry);
    const dialog = (
      <ConfirmDialog title={title}>
        <p>{question}</p>
        {moreToKnow && <p>{moreToKnow}</p>}
      </ConfirmDialog>
    );
    if (!asksToDelete || (await views.open<boolean>(dialog))) remove(entry);
  };
}
