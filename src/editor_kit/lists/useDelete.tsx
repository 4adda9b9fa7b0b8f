import { UNREADABLE } from '../../model/record';
import { useViews } from '../../toolkit/navigation/useViews';
import { ConfirmDialog } from '../../toolkit/overlays/ConfirmDialog';
import type { EditedList } from './editEntry';
import { useDeleteWithUndo } from './useDeleteWithUndo';

/** Asks before deleting if the list has `asksToDelete`. */
export function useDelete<Entry extends object>({ entries, kind }: EditedList<Entry>) {
  const views = useViews();
  const nameOf = (entry: Entry) => {
    const name = kind.titleOf(entry);
    return name === UNREADABLE ? '' : name;
  };
  const remove = useDeleteWithUndo(entries, nameOf);
  return async (entry: Entry) => {
    const { asksToDelete, warning } = kind;
    const usual = {
      title: 'Delete',
      question: `Are you sure you want to delete ${nameOf(entry) || 'this entry'}`,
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
