import type { App } from '../../api/App';
import type { Loader } from '../../api/Loader';
import type { EditorIconName } from '../../catalogues/icons/editorIcons';
import type { AppModel } from '../../model/AppModel';

/** How an entry is shown and known. Its texts may hold HTML. */
export interface EntryKind<Item> {
  /** By which a link or a picture field names the entry. */
  idOf: (item: Item) => string;
  titleOf: (item: Item) => string;
  detailOf?: (item: Item) => string;
  pictureOf?: (item: Item) => string;
  /** Stands where an entry has no picture. */
  icon?: EditorIconName;
  /** Shows the pictures large, and a title only where there is no picture. */
  isGrid?: boolean;
}

/** What distinguishes one list of things to pick from another; one page shows them all. */
export interface PickerKind<Item> extends EntryKind<Item> {
  /** What the entries are, in the plural. */
  label: string;
  /** Given an id, at least that entry, where the site can be asked for one. */
  load: (app: App, id?: string) => Loader<Item>;
  /** What the application holds of them already, be it all or a few. Given an id, that entry is enough. */
  held?: (model: AppModel, id?: string) => readonly Item[];
  /** Who looks for a text: the site, or this application in what the site has sent. */
  search?: 'site' | 'here';
  searchHint?: string;
  /** What accepts the choice, where that isn't "OK". */
  acceptLabel?: string;
  /** Said when there is nothing to pick from. */
  emptyText?: string;
  /** For files: makes an entry of an address that the owner types. */
  fromAddress?: (address: string) => Item;
  /** Shows the file that was chosen before as the first one, since it may lie far down. */
  beginsWithCurrent?: boolean;
  /** For files: the shop's own page on which they are uploaded. */
  uploadPage?: () => string;
  /** What lies in an entry that can't be picked itself: a folder. */
  inside?: (item: Item) => PickerKind<Item> | undefined;
}
