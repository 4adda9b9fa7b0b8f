import { iconFamilies } from '../../../catalogues/icons/iconFamilies';
import { iconStyle, newMenuItem } from '../../../model/menuItem';
import { icons, tiles } from '../children/childKinds';
import { kindsOf } from './BlockKind';
import { roomAboveAndBelow } from './newContent';

const { cupertino, remix } = iconFamilies;
const services = {
  'Contact Us': `${cupertino}.chat_bubble`,
  'Rate App': `${cupertino}.star`,
  'Shipping Policy': `${cupertino}.arrow_up_right_circle`,
  'Terms and Conditions': `${cupertino}.doc_plaintext`,
  'Privacy Policy': `${cupertino}.doc_plaintext`,
  'About Us': `${cupertino}.person_alt_circle`,
  Wishlist: `${cupertino}.heart`,
  Wallet: `${remix}.wallet_line`,
};
const serviceItems = (look: () => Parameters<typeof newMenuItem>[0]) =>
  Object.entries(services).map(([title, leading]) => newMenuItem({ title, leading, ...look() }));

const serviceIcons = (childWidth: number, childHeight: number) => () => ({
  blockPadding: roomAboveAndBelow(),
  maxCrossAxisExtent: 100,
  headerAlign: 'top_center',
  backgroundColor: 0xff000000,
  titleColor: 0xffffffff,
  title: 'Service',
  childWidth,
  childHeight,
  children: serviceItems(() => ({ iconStyle: iconStyle.make() })),
});

export const iconKinds = kindsOf(
  { group: 'Icons Layout', children: icons },
  {
    iconsGrid: { fresh: serviceIcons(180, 220) },
    iconsScroll: { fresh: serviceIcons(84, 120) },
  },
);

export const listTileKinds = kindsOf(
  { group: 'List Tile', children: tiles },
  {
    listTile: {
      fresh: () => ({
        blockPadding: roomAboveAndBelow(),
        maxCrossAxisExtent: 0,
        headerAlign: 'top_left',
        title: 'New',
        children: serviceItems(() => ({ trailing: `${cupertino}.chevron_right` })),
      }),
    },
  },
);
