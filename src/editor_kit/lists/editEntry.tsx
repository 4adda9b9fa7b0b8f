import { action } from 'mobx';
import { observer } from 'mobx-react-lite';
import { type ReactElement, type ReactNode, useLayoutEffect, useState } from 'react';
import { editorIcon } from '../../catalogues/icons/editorIcons';
import { isSameRecord } from '../../model/isSameRecord';
import { IconButton } from '../../toolkit/controls/IconButton';
import { useUnsavedInput, type Views } from '../../toolkit/navigation/useViews';
import { useViewsOfParts } from '../documents/SaveBarContext';
import { PanelPage, type PanelPageProps } from '../PanelPage';
import { viewsWithin } from '../viewsWithin';
import type { EntryForm, ListKind } from './ListKind';
import { useNewEntry } from './newEntries';
import { useCloseWhenGone } from './useCloseWhenGone';
import { useDelete } from './useDelete';

export interface EditedList<Entry> {
  /** The edited array itself, not a copy. */
  entries: Entry[];
  kind: ListKind<Entry>;
  /** The preview on the pages of the list and of its entries. */
  preview?: ReactNode;
}

interface EntryViewProps {
  entries: readonly object[];
  entry: object;
  children: ReactElement;
}

/** Closes everything that was opened for an entry once the entry is deleted. */
function EntryView({ entries, entry, children }: EntryViewProps) {
  useCloseWhenGone(entries, entry);
  return children;
}

const add = action(<Entry,>(entries: Entry[], entry: Entry) => {
  if (!entries.includes(entry)) entries.push(entry);
});
const takeOut = action(<Entry,>(entries: Entry[], entry: Entry) => {
  if (entries.includes(entry)) entries.splice(entries.indexOf(entry), 1);
});

const isRefused = <Entry,>({ add, rows = [] }: ListKind<Entry>, entry: Entry) =>
  (add?.rows ?? rows).some(
    (row) => row.control === 'text' && row.required && !entry[row.field] && (row.when?.(entry) ?? true),
  );

interface NewEntryViewProps<Entry> {
  list: EditedList<Entry>;
  entry: Entry;
  children: ReactElement;
}

/**
 * The new entry is in the list while it has any content and its form would accept it, so that a save sends it and a
 * reload keeps it. Going back takes it out, and offers to keep it.
 */
const NewEntryView = observer(function NewEntryView<Entry extends object>(props: NewEntryViewProps<Entry>) {
  const { entries, kind } = props.list;
  const { entry, children } = props;
  const [untouched] = useState(() => kind.make!(entries));
  const isTouched = !isSameRecord(kind.add!.type, entry, untouched);
  const isListed = isTouched && !isRefused(kind, entry);
  useNewEntry(entries, entry);
  useLayoutEffect(() => (isListed ? add : takeOut)(entries, entry), [entries, entry, isListed]);
  useUnsavedInput(() =>
    isTouched
      ? { result: entry, takeBack: isListed ? () => takeOut(entries, entry) : undefined, isIncomplete: !isListed }
      : undefined,
  );
  return children;
});

const viewsOf = (views: Views, entries: readonly object[], entry: object) =>
  viewsWithin(views, (page) => (
    <EntryView entries={entries} entry={entry}>
      {page}
    </EntryView>
  ));

interface EntryButtonProps<Entry> {
  list: EditedList<Entry>;
  entry: Entry;
}

/** Opens an entry's rows from the entry's own page. */
export function EditButton<Entry extends object>({ list, entry }: EntryButtonProps<Entry>) {
  const views = useViewsOfParts();
  return <IconButton label="Edit" icon={editorIcon('edit')} onPress={() => void editEntry(views, list, entry)} />;
}

export function DeleteButton<Entry extends object>({ list, entry }: EntryButtonProps<Entry>) {
  const remove = useDelete(list);
  return <IconButton label="Delete" icon={editorIcon('delete')} onPress={() => void remove(entry)} />;
}

interface EntryPageProps<Entry> extends PanelPageProps<Entry> {
  titleOf: (entry: Entry) => string;
}

/** Without a title of its own, the page follows the entry's title while the owner types it. */
const EntryPage = observer(function EntryPage<Entry extends object>({ titleOf, ...page }: EntryPageProps<Entry>) {
  return <PanelPage {...page} title={page.title ?? titleOf(page.record)} />;
});

/** Resolves to the entry if the owner accepts its form. */
export function editEntry<Entry extends object>(
  views: Views,
  list: EditedList<Entry>,
  entry: Entry,
  form: Partial<EntryForm<Entry>> = list.kind.edit ?? {},
) {
  const { entries, kind, preview } = list;
  const { title, submitLabel, rows = kind.rows ?? [] } = form;
  return viewsOf(views, entries, entry).open<Entry>(
    <EntryPage
      title={title}
      titleOf={kind.titleOf}
      actions={form.canDelete && <DeleteButton list={list} entry={entry} />}
      panel={rows}
      record={entry}
      submitLabel={submitLabel}
      subject={entry}
      preview={preview}
    />,
  );
}

export const openEntry = <Entry extends object>(views: Views, list: EditedList<Entry>, entry: Entry) =>
  list.kind.open ? list.kind.open(entry, viewsOf(views, list.entries, entry), list) : editEntry(views, list, entry);

/** The new entry joins the list at its end: at once or, with an `add` form, when the owner accepts it. */
export async function addEntry<Entry extends object>(
  views: Views,
  list: EditedList<Entry>,
  entry = list.kind.make?.(list.entries),
): Promise<unknown> {
  const { entries, kind } = list;
  if (!entry) return;
  if (kind.add) {
    const viewsOfNew = viewsWithin(views, (page) => (
      <NewEntryView list={list} entry={entry}>
        {page}
      </NewEntryView>
    ));
    if (!(await editEntry(viewsOfNew, list, entry, kind.add))) return;
    // Who wants to keep a half-filled form after going back has to complete it.
    if (isRefused(kind, entry)) return addEntry(views, list, entry);
  }
  add(entries, entry);
  if (!kind.add || kind.add.opens?.(entry)) return openEntry(views, list, entry);
}
