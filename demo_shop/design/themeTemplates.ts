import { iconFamilies } from '../../src/catalogues/icons/iconFamilies';
import { block } from '../../src/model/block';
import { linksOfBlocks } from '../../src/model/designLinks';
import { bottomNavBarSettings, bottomNavItem } from '../../src/model/navigationSettings';
import type { PictureAddress } from './blocks';
import { homePage } from './homePage';
import { gifts, type HomePage, makers, nightMarket, plants, studio } from './homePages';
import { linkedPlaces } from './linkedPlaces';
import { colored, storedTheme } from './themes';

type Tab = [link: string, label: string, icon: string, color?: number];

/** The bottom bar of an app. Icons are outlines, and the current tab's icon is filled. */
const bar = (tabs: Tab[], type: 'fixed' | 'shifting' = 'fixed') =>
  bottomNavBarSettings.make({
    type,
    items: tabs.map(([link, label, icon, backgroundColor = 0xffffffff]) =>
      bottomNavItem.make({
        link,
        label,
        icon: `${iconFamilies.remix}.${icon}_line`,
        activeIcon: `${iconFamilies.remix}.${icon}_fill`,
        backgroundColor,
      }),
    ),
  });

const coloredBar = {
  keepPrimaryContainer: true,
  bottomNavBarBackgroundSchemeColor: 'primaryContainer',
  bottomNavBarSelectedItemSchemeColor: 'onPrimaryContainer',
  bottomNavBarUnselectedItemSchemeColor: 'onPrimaryContainer',
} as const;

interface AppDesign {
  name: string;
  description: string;
  theme: ReturnType<typeof storedTheme>;
  page: HomePage;
  bar: ReturnType<typeof bar>;
}

const designs: AppDesign[] = [
  {
    name: 'Clay',
    description: 'Warm and round, for things made by hand.',
    theme: storedTheme('vesuviusBurn', { defaultRadius: 16 }),
    page: homePage,
    bar: bottomNavBarSettings.make(),
  },
  {
    name: 'Greenhouse',
    description: 'Leaf green, and soft as moss.',
    theme: colored([0xff1f6b4a, 0xff8a5a2b, 0xffb4532a], {
      defaultRadius: 28,
      ...coloredBar,
      primaryContainerLight: 0xffd3e8d6,
      lightAppBarStyle: 'background',
      darkAppBarStyle: 'background',
    }),
    page: plants,
    bar: bar([
      ['home', 'Home', 'plant'],
      ['category', 'Plants', 'leaf'],
      ['cart', 'Basket', 'shopping_basket'],
      ['account', 'Me', 'user_smile'],
    ]),
  },
  {
    name: 'Night market',
    description: 'Deep blue, with offers that glow.',
    theme: colored([0xff252b7a, 0xff8a6100, 0xffb83f20], {
      defaultRadius: 10,
      ...coloredBar,
      primaryContainerLight: 0xff252b7a,
      lightAppBarStyle: 'primary',
      darkAppBarStyle: 'background',
      elevatedButtonSchemeColor: 'onSecondary',
      elevatedButtonSecondarySchemeColor: 'secondary',
    }),
    page: nightMarket,
    bar: bar([
      ['home', 'Tonight', 'moon'],
      ['category', 'Stalls', 'store_2'],
      ['cart', 'Bag', 'shopping_bag_3'],
      ['account', 'You', 'user'],
    ]),
  },
  {
    name: 'Raspberry',
    description: 'Sweet, but not too sweet.',
    theme: colored([0xffb3195a, 0xff7a4fb5, 0xffb5541c], {
      defaultRadius: 32,
      lightAppBarStyle: 'custom',
      appBarBackgroundSchemeColor: 'primaryContainer',
      darkAppBarStyle: 'surface',
    }),
    page: gifts,
    bar: bar(
      [
        ['home', 'Gifts', 'gift', 0xffb3195a],
        ['category', 'Ideas', 'lightbulb', 0xff7a4fb5],
        ['cart', 'Cart', 'shopping_cart_2', 0xffb5541c],
        ['account', 'Me', 'heart_3', 0xff1f6f68],
      ],
      'shifting',
    ),
  },
  {
    name: 'Workshop',
    description: 'Square corners and honest wood.',
    theme: colored([0xff6b4423, 0xff4d6047, 0xff8a3b1c], {
      defaultRadius: 2,
      lightAppBarStyle: 'primary',
      darkAppBarStyle: 'surface',
      outlinedButtonBorderWidth: 2,
      blendLevel: 14,
    }),
    page: makers,
    bar: bar([
      ['home', 'Home', 'home_4'],
      ['category', 'Craft', 'hammer'],
      ['cart', 'Cart', 'shopping_bag'],
      ['account', 'Account', 'user_3'],
    ]),
  },
  {
    name: 'Studio',
    description: 'Black, white and a little brass.',
    theme: colored([0xff1a1a1a, 0xff7a5c14, 0xff5f5f5f], {
      // The theme can't work out its other colours from black, so they are given here.
      useKeyColors: false,
      primaryContainerLight: 0xffece5d6,
      secondaryContainerLight: 0xfff3e6c4,
      tertiaryContainerLight: 0xffe6e6e6,
      primaryDark: 0xffe9d3a0,
      primaryContainerDark: 0xff4a3d1f,
      secondaryDark: 0xffd9cfba,
      secondaryContainerDark: 0xff3a352b,
      tertiaryDark: 0xffbdbdbd,
      tertiaryContainerDark: 0xff333333,
      defaultRadius: 0,
      lightIsWhite: true,
      darkIsTrueBlack: true,
      blendLevel: 0,
      blendLevelDark: 0,
      lightAppBarStyle: 'scaffoldBackground',
      darkAppBarStyle: 'scaffoldBackground',
      bottomNavShowSelectedLabels: false,
      bottomNavShowUnselectedLabels: false,
    }),
    page: studio,
    bar: bar([
      ['home', 'Home', 'home_8'],
      ['category', 'Categories', 'menu_4'],
      ['cart', 'Cart', 'handbag'],
      ['account', 'Account', 'user_6'],
    ]),
  },
];

/**
 * Ready-made designs of a whole app: theme, home page and bottom bar, under the option names that the shop's app uses.
 */
export const themeTemplates = (address: PictureAddress) =>
  designs.map(({ name, description, theme, page, bar }) => {
    const blocks = page(address);
    return {
      name,
      description,
      bottomNavigationBar: bottomNavBarSettings.write(bar),
      lumeno_theme: theme,
      lumeno_blocks: blocks.map(block.write),
      places: linkedPlaces(linksOfBlocks(blocks)),
    };
  });
