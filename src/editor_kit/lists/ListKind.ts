import type { ReactNode } from 'react';
import type { SlideAction } from '../../toolkit/lists/SlideRow';
import type { Views } from '../../toolkit/navigation/useViews';
import type { Panel } from '../Panel';
import type { EditedList } from './editEntry';

/**
 * Describes a list that owners edit: how its entries are shown, created and edited. `EntriesPage` shows such a list.
 */
export interface ListKind<Entry> {
  titleOf: (entry: Entry) => string;
  detailOf?: (entry: Entry) => ReactNode;
  pictureOf?: (entry: Entry) => ReactNode;
  /** What stands at the end of an entry's row. */
  endOf?: (entry: Entry) => ReactNode;
  /**
   * Creates a new entry, which may copy values from the others. Without this function, the list has no "Add" button.
   */
  make?: (others: readonly Entry[]) => Entry;
  /** The rows that edit an entry. Lists without them have a page of their own in `open`. */
  rows?: Panel<Entry>;
  /**
   * The form that the owner accepts before a new entry joins the list. Without it, the entry joins and opens at once.
   */
  add?: EntryForm<Entry>;
  /**
   * Replaces parts of an existing entry's form. By default, that form has the entry's title and no button to accept.
   */
  edit?: Partial<EntryForm<Entry>>;
  /**
   * What a tap on an entry opens, if not its `rows`. They are then opened by "Edit" in the list, and by an `EditButton`
   * on the opened page, which needs `list` for that.
   */
  open?: (entry: Entry, views: Views, list: EditedList<Entry>) => unknown;
  /** Further buttons beside "Edit" and "Delete" behind an entry's row. */
  actions?: (entry: Entry, views: Views) => readonly SlideAction[];
  /** Makes the list ask before deleting entries that hold too much work to lose by a slip of the finger. */
  asksToDelete?: boolean | { title: string; question: string };
  /** The places that link to an entry, worded to stand in a sentence. The question before deleting lists them. */
  linkedFrom?: (entry: Entry) => readonly string[];
  /** Content above the entries, such as a row for something that owners look for in this list though it's no entry. */
  above?: ReactNode;
  /** Content below the entries, for what concerns all of them. */
  below?: (entries: Entry[]) => ReactNode;
  /** Explains what the list is for while it is empty. */
  purpose?: string;
  /** A button that helps to start an empty list, for example with a template. */
  whileEmpty?: (entries: Entry[]) => ReactNode;
  /** The largest number of entries. */
  most?: number;
}

export interface EntryForm<Entry> {
  title: string;
  /** The label of the button that accepts the form. */
  accept: string;
  rows?: Panel<Entry>;
  /** Adds a "Delete" button to the form. */
  canDelete?: boolean;
  /** Tells whether a new entry opens after its form, because it still lacks its content. */
  opens?: (entry: Entry) => boolean;
}
