import type { ReactNode } from 'react';
import type { Json } from '../../model/json';
import type { SlideAction } from '../../toolkit/lists/SlideRow';
import type { Views } from '../../toolkit/navigation/useViews';
import type { Panel } from '../Panel';
import type { EditedList } from './editEntry';

/** How the entries of an edited list are shown, created and edited. `EntriesPage` shows such a list. */
export interface ListKind<Entry> {
  titleOf: (entry: Entry) => string;
  detailOf?: (entry: Entry) => ReactNode;
  pictureOf?: (entry: Entry) => ReactNode;
  trailingOf?: (entry: Entry) => ReactNode;
  /** Creates an entry, which may copy values from the others. Without it, the list has no "Add" button. */
  make?: (others: readonly Entry[]) => Entry;
  /** The rows that edit an entry, unless `open` leads to a page for that. */
  rows?: Panel<Entry>;
  /** The form to accept before a new entry joins the list. Without it, the entry joins and opens at once. */
  add?: NewEntryForm<Entry>;
  /** Changes to the form of an existing entry, which otherwise has the entry's title and no button. */
  edit?: Partial<EntryForm<Entry>>;
  /** Opens an entry at a tap, in place of its `rows`. They then open with "Edit" or with an `EditButton`. */
  open?: (entry: Entry, views: Views, list: EditedList<Entry>) => unknown;
  /** Buttons beside "Edit" and "Delete" behind an entry's row. */
  actions?: (entry: Entry, views: Views) => readonly SlideAction[];
  /** Makes the list ask before it deletes entries that hold a lot of work. */
  asksToDelete?: boolean | { title: string; question: string };
  /** What the question before deleting also tells, such as which links lead to the entry. */
  warning?: (entry: Entry) => string;
  /** Content above the entries, such as a related page that owners look for in this list. */
  above?: ReactNode;
  /** Content below the entries, for what concerns all of them. */
  below?: (entries: Entry[]) => ReactNode;
  /** Explains what the list is for while it is empty. */
  purpose?: string;
  /** A button that helps to start an empty list. */
  whileEmpty?: (entries: Entry[]) => ReactNode;
  maxEntries?: number;
}

export interface EntryForm<Entry> {
  title: string;
  /** The label of the button that accepts the form. */
  submitLabel: string;
  rows?: Panel<Entry>;
  canDelete?: boolean;
}

export interface NewEntryForm<Entry> extends EntryForm<Entry> {
  /** The entries' record type, by which the form tells whether the owner has changed anything. */
  type: { write(entry: Entry): Json };
  /** Tells whether a new entry opens after its form, because it still lacks content. */
  opens?: (entry: Entry) => boolean;
}
