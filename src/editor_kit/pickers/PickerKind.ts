import type { App } from '../../api/App';
import type { Loader } from '../../api/Loader';
import type { EditorIconName } from '../../catalogues/icons/editorIcons';
import type { AppModel } from '../../model/AppModel';

/** How an entry to pick is shown and identified. Its texts may contain HTML. */
export interface EntryKind<Item> {
  /** What a link or a picture field stores for the entry. */
  idOf: (item: Item) => string;
  titleOf: (item: Item) => string;
  detailOf?: (item: Item) => string;
  pictureOf?: (item: Item) => string;
  /** The icon of entries without a picture. */
  icon?: EditorIconName;
  /** Shows large pictures. Only entries without a picture show their title. */
  isGrid?: boolean;
}

/** Describes a list to pick from. `ListPickerPage` shows all of them. */
export interface PickerKind<Item> extends EntryKind<Item> {
  /** The plural name of the entries, such as "Products". */
  label: string;
  /** With an id, loads at least that entry, if the site can be asked for a single one. */
  load: (app: App, id?: string) => Loader<Item>;
  /** The entries that have already been loaded, perhaps not all. With an id, that entry is enough. */
  held?: (model: AppModel, id?: string) => readonly Item[];
  /** Whether the site searches, or this application among the loaded entries. */
  search?: 'site' | 'here';
  /** What is searched, if that isn't all there is, such as a folder. */
  scope?: string;
  acceptLabel?: string;
  emptyText?: string;
  /** A link takes over the marked entry even when the owner goes back. */
  countsOnBack?: boolean;
  /** For files: creates an entry from an address that the owner types. */
  fromAddress?: (address: string) => Item;
  /** Lists the current file first, since it may lie far down. */
  beginsWithCurrent?: boolean;
  /** For files: the address of the shop's own upload page. */
  uploadPage?: () => string;
  /** For folders, which can't be picked: the list of what they contain. */
  inside?: (item: Item) => PickerKind<Item> | undefined;
}
