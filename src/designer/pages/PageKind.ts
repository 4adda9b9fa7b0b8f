import type { ReactNode } from 'react';
import type { Panel } from '../../editor_kit/Panel';
import type { DocumentKind } from '../../model/documents/DocumentKind';
import type { Field } from '../../model/fields';
import type { MenuItem } from '../../model/menuItem';
import type { PageTheme } from '../../model/theme/designTheme';

/** An entry in the list of pages, which is stored apart from the pages themselves. */
export interface PageEntry {
  id: number;
  title: string;
  description: string;
  floatingAction: MenuItem | null;
  actions: MenuItem[];
}

export interface FurtherPage extends PageEntry {
  blockTheme: PageTheme;
}

/**
 * The app's further pages are made of blocks or of menu groups. This describes the differences between the two kinds.
 */
export interface PageKind<Entry extends PageEntry, Page extends FurtherPage> {
  /** The title of the list of pages. */
  title: string;
  /** Explains to the owner what pages of this kind are for, while there are none. */
  purpose: string;
  /** Shown above the list of pages, such as a second way to the side menu. */
  above?: ReactNode;
  list: DocumentKind<Entry[]>;
  entry: Pick<Field<Entry>, 'read'>;
  /** Fields of a new list entry, beside those that both kinds share. */
  newEntryFields: object;
  page: (entry: Entry) => DocumentKind<Page>;
  /** The `linkType` of links that lead to pages of this kind. */
  linkType: string;
  /** The title of the page's editor, if it isn't the title of the page. */
  editorTitle?: string;
  rows: Panel<Page>;
  /** The page as its editor shows it. */
  preview: (page: Page) => ReactNode;
  /** The page as customers see it. A tap on it edits nothing. */
  view: (page: Page) => ReactNode;
  /** Settings that the owner can change beside the `view` of a page. */
  viewRows?: (page: Page) => ReactNode;
}
