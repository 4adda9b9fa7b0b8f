import { iconFamilies } from '../../src/catalogues/icons/iconFamilies';
import { type IconStyle, iconStyle, type MenuGroup, menuGroup, menuItem } from '../../src/model/menuItem';

type Entry = [icon: string, title: string, linkType: string, linkId?: string, description?: string];

const arrow = `${iconFamilies.remix}.arrow_right_s_line`;

export const group = (title: string, entries: Entry[], type = 'none') =>
  menuGroup.make({
    title,
    type,
    menuItems: entries.map(([icon, name, linkType, linkId = '0', description = '']) =>
      menuItem.make({
        title: name,
        description,
        linkType,
        linkId,
        leading: icon && `${iconFamilies.remix}.${icon}`,
        trailing: arrow,
      }),
    ),
  });

/** Only the menu's editor shows the title of such a group. */
export const groupWithoutHeading = (title: string, entries: Entry[]) =>
  Object.assign(group(title, entries), { showTitle: false });

/** Gives the icons of the menu items these looks in turn. */
export function inLook(looks: readonly Partial<IconStyle>[], groups: MenuGroup[]) {
  for (const [index, item] of groups.flatMap(({ menuItems }) => menuItems).entries()) {
    item.iconStyle = iconStyle.make(looks[index % looks.length]);
  }
  return groups;
}

const clay = 0xffa6410f;
/** Icons on a round card in the theme's main colour. */
const round = [{ style: 'onPrimary', backgroundColor: clay, borderRadius: 18 }];
/** Icons without a card, in the theme's main colour. */
const bare = [{ style: 'primary', color: clay, backgroundColor: 0 }];

export const sideMenu = () =>
  inLook(bare, [
    group('Shop', [
      ['lightbulb_line', 'Lighting', 'category', '11'],
      ['cup_line', 'Coffee & Tea', 'category', '21'],
      ['leaf_line', 'House Plants', 'category', '31'],
      ['store_2_line', 'Our makers', 'storeList'],
    ]),
    group('Help', [
      ['truck_line', 'Delivery', 'page', '2'],
      ['question_line', 'Returns', 'page', '3'],
      ['mail_line', 'Contact', 'page', '4'],
    ]),
  ]);

export const accountMenu = () =>
  inLook(round, [
    group('My orders', [
      ['shopping_bag_line', 'Orders', 'orders', '0', 'Follow your parcels'],
      ['heart_line', 'Wish list', 'wishList'],
      ['map_pin_line', 'Addresses', 'address'],
    ]),
    group('My account', [
      ['gift_line', 'Refer a friend', 'referAndEarn', '0', 'Give $5, get $5'],
      ['settings_line', 'Settings', 'settings'],
      ['logout_box_line', 'Log out', 'logout'],
    ]),
  ]);
