import type { ReactNode } from 'react';
import type { Panel } from '../../editor_kit/Panel';
import type { DocumentKind } from '../../model/documents/SavedDocument';
import type { Field } from '../../model/fields';
import type { MenuItem } from '../../model/menuItem';
import type { PageTheme } from '../../model/theme/designTheme';

/** What the list of pages tells of one. */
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

/** The app's further pages are made of blocks or of menu groups. This is what sets one kind apart from the other. */
export interface PageKind<Entry extends PageEntry, Page extends FurtherPage> {
  /** Of the list. */
  title: string;
  /** What such pages are for, said while there are none. */
  purpose: string;
  /** Over the list: the way to what owners take for such a page. */
  above?: ReactNode;
  list: DocumentKind<Entry[]>;
  entry: Pick<Field<Entry>, 'read'>;
  /** What the list tells of a new one, beside what all have. */
  fresh: object;
  page: (entry: Entry) => DocumentKind<Page>;
  /** Of the links that lead to one. */
  linkType: string;
  /** Of the page on which one is edited, in place of its own title. */
  editorTitle?: string;
  rows: Panel<Page>;
  /** While it is edited. */
  preview: (page: Page) => ReactNode;
  /** As its customers see it: a tap changes nothing. */
  view: (page: Page) => ReactNode;
  /** What can be changed while it is looked at. */
  viewRows?: (page: Page) => ReactNode;
}
