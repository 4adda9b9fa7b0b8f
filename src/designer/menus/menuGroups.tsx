import { EntriesPage } from '../../editor_kit/lists/EntriesPage';
import type { ListKind } from '../../editor_kit/lists/ListKind';
import type { PanelRow } from '../../editor_kit/Panel';
import { type MenuGroup, menuGroup } from '../../model/menuItem';
import { ClampedText } from '../../toolkit/content/ClampedText';
import { menuItems } from './menuItems';

const groupTypes = [
  { key: 'None', value: 'none' },
  { key: 'Categories', value: 'Categories' },
  { key: 'Expandable Categories', value: 'expandableCategories' },
  { key: 'Post Category', value: 'postCategories' },
];

const title: PanelRow<MenuGroup> = {
  control: 'text',
  field: 'title',
  label: 'Enter Group Title',
  required: 'Please enter Group Title',
};
const type: PanelRow<MenuGroup> = {
  control: 'page',
  label: 'Group Type',
  value: (group) => groupTypes.find(({ value }) => value === group.type)?.key,
  rows: [{ control: 'radios', field: 'type', label: 'Group Type', options: groupTypes }],
};
const showTitle: PanelRow<MenuGroup> = { control: 'switch', field: 'showTitle', label: 'Show Title' };

const form = { title: 'Add Group', accept: 'ADD' };

/** The groups of a menu. A tap leads to their items. */
export const menuGroups: ListKind<MenuGroup> = {
  titleOf: (group) => group.title,
  detailOf: (group) => <ClampedText lines={1}>{group.menuItems.map((item) => item.title).join(', ')}</ClampedText>,
  make: () => menuGroup.make(),
  rows: [title, type, showTitle],
  add: form,
  edit: form,
  open: (group, { open }) =>
    open(<EntriesPage title="Groups Items" subtitle={group.title} entries={group.menuItems} kind={menuItems} />),
  asksToDelete: true,
  purpose: 'A menu is made of groups. Each has a title and entries that lead somewhere.',
};

/** The vendors' app asks for the type of a group only when it is there. */
export const vendorMenuGroups: ListKind<MenuGroup> = { ...menuGroups, add: { ...form, rows: [title, showTitle] } };
