import { iconFamilies } from '../../../catalogues/icons/iconFamilies';
import { iconStyle, newMenuItem } from '../../../model/menuItem';
import { icons, tiles } from '../children/childKinds';
import { kindsOf } from './BlockKind';
import { verticalPadding } from './newContent';
import { sampleServices } from './sampleTexts';

const serviceItems = (look: () => Parameters<typeof newMenuItem>[0]) =>
  Object.entries(sampleServices).map(([title, leading]) => newMenuItem({ title, leading, ...look() }));

const serviceIcons = (childWidth: number, childHeight: number) => () => ({
  blockPadding: verticalPadding(),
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
    iconsGrid: { initialValues: serviceIcons(180, 220) },
    iconsScroll: { initialValues: serviceIcons(84, 120) },
  },
);

export const listTileKinds = kindsOf(
  { group: 'List Tile', children: tiles },
  {
    listTile: {
      initialValues: () => ({
        blockPadding: verticalPadding(),
        maxCrossAxisExtent: 0,
        headerAlign: 'top_left',
        title: 'New',
        children: serviceItems(() => ({ trailing: `${iconFamilies.cupertino}.chevron_right` })),
      }),
    },
  },
);
