import { SchemeColoredIcon } from '../../blocks/preview/SchemeColoredIcon';
import { iconFromName } from '../../catalogues/icons/iconCatalogue';
import { menuItemLink } from '../../editor_kit/links/itemLink';
import { EntryTile } from '../../editor_kit/lists/EntryTile';
import type { ListKind } from '../../editor_kit/lists/ListKind';
import type { Panel, PanelRow } from '../../editor_kit/Panel';
import { iconStyle, type MenuItem, menuItem, newMenuItem } from '../../model/menuItem';
import { IconView } from '../../toolkit/controls/IconView';
import { iconStyleRows } from './icons/iconStyleRows';
import { TrailingIcons } from './icons/TrailingIcons';

const style: PanelRow<MenuItem> = {
  control: 'page',
  label: 'Leading Icon Style',
  title: 'Edit Item',
  submitLabel: 'SAVE',
  picture: (item) => item.leading && <SchemeColoredIcon item={item} />,
  field: 'iconStyle',
  type: iconStyle,
  inForce: ({ colors }) => ({ color: colors.onSurfaceVariant, backgroundColor: 0 }),
  rows: iconStyleRows,
  preview: (item) => <EntryTile kind={menuItems} entry={item} />,
  add: 'Add Style',
  unset: { to: null, label: 'Remove Style' },
};

const rowsWith = (styleRow: PanelRow<MenuItem>): Panel<MenuItem> => [
  { control: 'text', field: 'title', label: 'Enter Item Title', required: 'Please enter Item Title' },
  { control: 'text', field: 'description', label: 'Enter Item Sub Title (Optional)' },
  menuItemLink,
  { control: 'icon', field: 'leading', label: 'Leading Icon', unset: { to: '' } },
  styleRow,
  { control: 'icon', field: 'trailing', label: 'Trailing Icon', isAtEnd: true, unset: { to: '' } },
];

/** A new item gets a copy of the icon style of the first item in its group. */
const styleLike = (first?: MenuItem) => (first ? first.iconStyle && iconStyle.copy(first.iconStyle) : iconStyle.make());

export const menuItems: ListKind<MenuItem> = {
  titleOf: ({ title }) => title,
  detailOf: ({ description }) => description,
  pictureOf: (item) => item.leading && <SchemeColoredIcon item={item} />,
  trailingOf: ({ trailing }) => <IconView icon={iconFromName(trailing)} />,
  make: ([first]) => newMenuItem({ title: '', iconStyle: styleLike(first) }),
  rows: rowsWith(style),
  add: {
    type: menuItem,
    title: 'Add Item',
    submitLabel: 'ADD',
    rows: rowsWith({ ...style, when: ({ leading }) => leading !== '' }),
  },
  edit: { title: 'Edit Item', submitLabel: 'SAVE' },
  asksToDelete: true,
  below: (items) => items.length > 0 && <TrailingIcons items={items} />,
  purpose: 'Each entry of the group leads somewhere: to a category, a page or a phone number.',
};
