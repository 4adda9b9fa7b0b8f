import { iconFamilies } from '../../../catalogues/icons/iconFamilies';
import { iconStyle, newMenuItem } from '../../../model/menuItem';
import { icons, tiles } from '../children/childKinds';
import { kindsOf } from './BlockKind';
import { roomAboveAndBelow } from './newContent';
import { sampleServices } from './sampleTexts';

const serviceItems = (look: () => Parameters<typeof newMenuItem>[0]) =>
  Object.entries(sampleServices).map(([title, leading]) => newMenuItem({ title, leading, ...look() }));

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
        children: serviceItems(() => ({ trailing: `${iconFamilies.cupertino}.chevron_right` })),
      }),
    },
  },
);
