import type { Views } from '../../toolkit/navigation/useViews';
import { PanelPage } from '../PanelPage';
import type { EntryForm, ListKind } from './ListKind';

/** Opens the rows of an entry. Gives the entry once it is accepted. */
export function editEntry<Entry extends object>(
  { open }: Views,
  { titleOf, rows = [] }: ListKind<Entry>,
  entry: Entry,
  form: Partial<EntryForm<Entry>> = {},
) {
  const { title = titleOf(entry), accept } = form;
  return open<Entry>(
    <PanelPage title={title} panel={form.rows ?? rows} record={entry} accept={accept} subject={entry} />,
  );
}

/** A new entry comes last: at once, or when the owner has said what it shall be. */
export async function addEntry<Entry extends object>(views: Views, kind: ListKind<Entry>, entries: Entry[]) {
  const entry = kind.make(entries);
  if (kind.add && !(await editEntry(views, kind, entry, kind.add))) return;
  entries.push(entry);
  if (!kind.add) return openEntry(views, kind, entry);
}

export const openEntry = <Entry extends object>(views: Views, kind: ListKind<Entry>, entry: Entry) =>
  kind.open ? kind.open(entry, views) : editEntry(views, kind, entry, kind.edit);
