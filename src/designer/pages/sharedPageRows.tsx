import { editorIcon } from '../../catalogues/icons/editorIcons';
import type { PanelRow } from '../../editor_kit/Panel';
import { menuItem } from '../../model/menuItem';
import { ThemeTile } from '../theme/ThemeTile';
import { ActionIcons } from './ActionIcons';
import { actionButtons, actionRows, newFloatingAction } from './actionButtons';
import type { FurtherPage, PageEntry } from './PageKind';

// Rows and sample texts for all pages other than the home page.

export const themeRow: PanelRow<FurtherPage> = {
  control: 'custom',
  draw: (page) => <ThemeTile page={page} />,
};

export const floatingActionRow = {
  control: 'page',
  field: 'floatingAction',
  label: 'Floating action button',
  icon: editorIcon('add_circle_outline'),
  type: { ...menuItem, make: newFloatingAction },
  rows: actionRows,
  add: 'Add',
  unset: { to: null, label: 'Remove' },
} as const;

export const actionButtonsRow = {
  control: 'list',
  field: 'actions',
  label: 'Action buttons',
  icon: editorIcon('more_horiz'),
  value: ({ actions }: PageEntry) => actions.length > 0 && <ActionIcons actions={actions} />,
  kind: actionButtons,
} as const;

/** Texts of a new page, until the owner replaces them. */
export const samples = {
  page: { title: 'New Page', description: 'This is a new page. Click here to edit.' },
  menuPage: { title: 'New Group', description: 'This is new group. Click here to edit.' },
};
const isSampleText = (text: string) =>
  Object.values(samples).some(({ title, description }) => [title, description].includes(text));

export const titleRow: PanelRow<PageEntry> = { control: 'text', field: 'title', label: 'Title', isSampleText };

/** Describes the page in the owner's list of pages. */
export const descriptionRow: PanelRow<PageEntry> = {
  control: 'text',
  field: 'description',
  label: 'Description',
  isSampleText,
  maxLines: 8,
};
