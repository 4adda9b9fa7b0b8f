import { observer } from 'mobx-react-lite';
import { editorIcon } from '../../catalogues/icons/editorIcons';
import { Notice } from '../../toolkit/content/Notice';
import { ListTile } from '../../toolkit/controls/ListTile';
import { deleteAction, editAction, SlideRow } from '../../toolkit/lists/SlideRow';
import { useViews } from '../../toolkit/navigation/useViews';
import { ConfirmDialog } from '../../toolkit/overlays/ConfirmDialog';
import { ExchangeList } from './ExchangeList';
import { editEntry, openEntry } from './editEntry';
import type { ListKind } from './ListKind';
import { useRemove } from './useRemove';

export interface EntryListProps<Entry> {
  /** Changed in place. */
  entries: Entry[];
  kind: ListKind<Entry>;
}

export const EntryList = observer(function EntryList<Entry extends object>({ entries, kind }: EntryListProps<Entry>) {
  const views = useViews();
  const remove = useRemove(entries);
  const { rows, titleOf, detailOf, pictureOf, endOf, asksToDelete, purpose, below } = kind;
  const askToRemove = async (entry: Entry) => {
    const question = <ConfirmDialog title="Delete">Are you sure you want to delete {titleOf(entry)}</ConfirmDialog>;
    if (!asksToDelete || (await views.open<boolean>(question))) remove(entry);
  };
  return (
    <>
      <ExchangeList label="Entries" items={entries} nameOf={titleOf}>
        {(entry) => (
          <SlideRow
            actions={[
              deleteAction(() => askToRemove(entry)),
              editAction(() => (rows ? editEntry(views, kind, entry, kind.edit) : openEntry(views, kind, entry))),
              ...(kind.actions?.(entry, views) ?? []),
            ]}
          >
            <ListTile
              leading={pictureOf?.(entry)}
              title={titleOf(entry)}
              subtitle={detailOf?.(entry)}
              trailing={endOf?.(entry)}
              onPress={() => openEntry(views, kind, entry)}
            />
          </SlideRow>
        )}
      </ExchangeList>
      {below?.(entries)}
      {entries.length === 0 && (
        <Notice icon={editorIcon('list')} title="Nothing here yet">
          {purpose}
        </Notice>
      )}
    </>
  );
});
