import { editorIcon } from '../../catalogues/icons/editorIcons';
import type { Panel, PanelRow } from '../../editor_kit/Panel';
import { menuItem } from '../../model/menuItem';
import { ThemeTile } from '../theme/ThemeTile';
import { ActionIcons } from './ActionIcons';
import { actionButtons, actionRows, newFloatingAction } from './actionButtons';
import type { FurtherPage, PageEntry } from './PageKind';

// What all of the app's further pages have.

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
  of: actionButtons,
} as const;

export const titleRows: Panel<PageEntry> = [
  { control: 'longText', field: 'title', label: 'Title', icon: editorIcon('text_snippet_outlined') },
  {
    control: 'longText',
    field: 'description',
    label: 'Description',
    icon: editorIcon('article_outlined'),
    maxLines: 8,
  },
];
