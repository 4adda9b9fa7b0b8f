import { observer } from 'mobx-react-lite';
import { SchemeColoredIcon } from '../../blocks/preview/SchemeColoredIcon';
import { iconFromName } from '../../catalogues/icons/iconCatalogue';
import { IconField } from '../../editor_kit/IconField';
import { itemLink } from '../../editor_kit/links/itemLink';
import { EntryTile } from '../../editor_kit/lists/EntryTile';
import type { ListKind } from '../../editor_kit/lists/ListKind';
import type { Panel } from '../../editor_kit/Panel';
import { type IconStyle, iconStyle, type MenuItem, menuItem } from '../../model/menuItem';
import { IconView } from '../../toolkit/controls/IconView';

/** A colour of the theme would be seen in place of the one that is picked. */
const showOwnColors = (style: IconStyle) => {
  style.style = null;
};

const iconStyleRows: Panel<IconStyle> = [
  { control: 'color', field: 'color', label: 'Icon Color', also: showOwnColors },
  { control: 'color', field: 'backgroundColor', label: 'Background Color', also: showOwnColors },
  { control: 'slider', field: 'borderRadius', label: 'Border Radius', min: 0, max: 30, step: 0.5 },
  { control: 'slider', field: 'elevation', label: 'Elevation', min: 0, max: 6, step: 0.2 },
];

/** An icon without a style gets one that looks the same, until something is changed. */
const asDrawnWithoutStyle = {
  ...iconStyle,
  make: () => iconStyle.make({ color: 0xff000000, backgroundColor: 0, style: 'onSurface' }),
};

const itemRows: Panel<MenuItem> = [
  { control: 'text', field: 'title', label: 'Enter Item Title', required: 'Please enter Item Title' },
  { control: 'text', field: 'description', label: 'Enter Item Sub Title (Optional)' },
  itemLink,
  { control: 'icon', field: 'leading', label: 'Leading Icon' },
  {
    control: 'page',
    label: 'Leading Icon Style',
    picture: (item) => <SchemeColoredIcon item={item} />,
    field: 'iconStyle',
    type: asDrawnWithoutStyle,
    rows: iconStyleRows,
    preview: (item) => <EntryTile kind={menuItems} entry={item} />,
    unset: { to: null, label: 'Remove Style' },
    when: ({ leading }) => leading !== '',
  },
  { control: 'icon', field: 'trailing', label: 'Trailing Icon' },
];

/** Each item has a style of its own. */
function styleLike([first, second]: readonly MenuItem[]) {
  if (!first || !second) return iconStyle.make();
  return first.iconStyle && iconStyle.copy(first.iconStyle);
}

/** What the groups of a menu hold. */
export const menuItems: ListKind<MenuItem> = {
  titleOf: ({ title }) => title,
  detailOf: ({ description }) => description,
  pictureOf: (item) => item.leading && <SchemeColoredIcon item={item} />,
  endOf: ({ trailing }) => <IconView icon={iconFromName(trailing)} />,
  make: (others) => menuItem.make({ linkId: '0', iconStyle: styleLike(others) }),
  rows: itemRows,
  add: { title: 'Add Item', accept: 'ADD' },
  edit: { title: 'Edit Item', accept: 'SAVE' },
  asksToDelete: true,
  below: (items) => items.length > 0 && <TrailingIcon items={items} />,
  purpose: 'Each entry of the group leads somewhere: to a category, a page or a phone number.',
};

/** At the end of all rows alike. */
const TrailingIcon = observer(function TrailingIcon({ items }: { items: readonly MenuItem[] }) {
  const change = (name: string) => {
    for (const item of items) item.trailing = name;
  };
  return <IconField label="Trailing Icon" value={items[0]!.trailing} onChange={change} />;
});
