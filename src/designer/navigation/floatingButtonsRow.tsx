import { editorIcon } from '../../catalogues/icons/editorIcons';
import { iconFromName } from '../../catalogues/icons/iconCatalogue';
import { itemLink } from '../../editor_kit/links/itemLink';
import type { ListKind } from '../../editor_kit/lists/ListKind';
import type { Panel, PanelRow } from '../../editor_kit/Panel';
import type { AppSettings } from '../../model/appSettings';
import { type MenuItem, menuItem } from '../../model/menuItem';
import { titleOf } from '../../model/pages';
import { IconView } from '../../toolkit/controls/IconView';
import { ShopApp } from './ShopApp';

const pages = [
  { label: 'Home Page', value: 'home' },
  { label: 'Account Page', value: 'account' },
];
const pageName = ({ parent }: MenuItem) => pages.find(({ value }) => value === parent)?.label;

const label = { control: 'text', field: 'title', label: 'Label' } as const;

const rows: Panel<MenuItem> = [
  { ...label, when: ({ leading }) => !leading, required: 'Please enter a label or choose an icon' },
  { ...label, when: ({ leading }) => leading !== '' },
  { control: 'icon', field: 'leading', label: 'Icon' },
  itemLink,
  {
    control: 'page',
    label: 'Parent',
    value: pageName,
    rows: [{ control: 'radios', field: 'parent', label: 'Parent', options: pages }],
  },
];

const floatingButtons: ListKind<MenuItem> = {
  titleOf,
  detailOf: pageName,
  pictureOf: ({ leading }) => leading && <IconView icon={iconFromName(leading)} />,
  make: () => menuItem.make({ parent: 'home' }),
  rows,
  add: { type: menuItem, title: 'Floating Action Button', submitLabel: 'ADD' },
  edit: { title: 'Floating Action Button', submitLabel: 'OK' },
  purpose: 'Buttons that float over a page of the app and lead where customers often want to go.',
};

export const floatingButtonsRow: PanelRow<AppSettings> = {
  control: 'list',
  label: 'Floating Action Button',
  icon: editorIcon('add_circle_outline'),
  value: () => 'Buttons that float over a page',
  field: 'floatingButtons',
  kind: floatingButtons,
  preview: (settings) => <ShopApp settings={settings} />,
};
