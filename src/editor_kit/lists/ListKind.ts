import type { ReactNode } from 'react';
import type { SlideAction } from '../../toolkit/lists/SlideRow';
import type { Views } from '../../toolkit/navigation/useViews';
import type { Panel } from '../Panel';
import type { EditedList } from './editEntry';

/** What a list of the owner's holds: how an entry is shown, made and edited. `EntriesPage` shows such a list. */
export interface ListKind<Entry> {
  titleOf: (entry: Entry) => string;
  detailOf?: (entry: Entry) => ReactNode;
  pictureOf?: (entry: Entry) => ReactNode;
  /** Ends its row. */
  endOf?: (entry: Entry) => ReactNode;
  /** A new entry, which may take after the others. Without this, `EntriesPage` offers none. */
  make?: (others: readonly Entry[]) => Entry;
  /** With which one is edited; or `open` has a page of its own for that. */
  rows?: Panel<Entry>;
  /** Asks for these before a new entry joins the list. Without it, it joins at once and opens. */
  add?: EntryForm<Entry>;
  /** Says what the page of an entry is called, where that isn't the entry's title, and how it is left. */
  edit?: Partial<EntryForm<Entry>>;
  /**
   * What a tap opens, where that isn't the entry's rows. These are one step aside then, under "Edit"; an `EditButton` leads
   * to them from its page, which gets the preview that the list has.
   */
  open?: (entry: Entry, views: Views, list: EditedList<Entry>) => unknown;
  /** Beside "Edit" and "Delete". */
  actions?: (entry: Entry, views: Views) => readonly SlideAction[];
  /** For what is too much to lose at a slip of the finger. */
  asksToDelete?: boolean | { title: string; question: string };
  /** What leads to the entry, each as it stands in a sentence. The question before names it. */
  linkedFrom?: (entry: Entry) => readonly string[];
  /** Over the entries: the way to what is looked for among them, and isn't one. */
  above?: ReactNode;
  /** Under the entries: what concerns all of them. */
  below?: (entries: Entry[]) => ReactNode;
  /** What the list is for, said while it is empty. */
  purpose?: string;
  /** A button that offers a beginning then. */
  whileEmpty?: (entries: Entry[]) => ReactNode;
  /** No more can be added. */
  most?: number;
}

export interface EntryForm<Entry> {
  title: string;
  /** The button that accepts what was typed. */
  accept: string;
  rows?: Panel<Entry>;
  /** Also from here. */
  canDelete?: boolean;
  /** For a new entry: opens it once it is accepted, since it still lacks what makes it useful. */
  opens?: (entry: Entry) => boolean;
}
