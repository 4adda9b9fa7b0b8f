import { iconFamilies } from '../catalogues/icons/iconFamilies';
import { tabIndicatorSizes } from '../theming/enumerations';
import { boolean, color, list, memberOf, number, onUnlessFalse, orBlank, text } from './fields';
import { menuItem } from './menuItem';
import { type RecordOf, record } from './record';
import { typeWords } from './typeWords';

export const appBarSettings = record('AppBarSettings', {
  appBarType: text('STYLE1'),
  cart: boolean(true),
  searchIcon: boolean(false),
  wishListIcon: boolean(false),
  searchBar: boolean(false),
  location: boolean(false),
  barcode: boolean(false),
  logo: boolean(false),
  drawer: boolean(false),
  actions: list(menuItem),
});
export interface AppBarSettings extends RecordOf<typeof appBarSettings> {}

export const tabBarSettings = record('TabBarSettings', {
  isScrollable: onUnlessFalse,
  indicatorColor: orBlank(color(0xff000000)),
  backgroundColor: orBlank(color(0xffffffff)),
  indicatorWeight: orBlank(number(4)),
  indicatorPadding: orBlank(number(0)),
  indicatorSize: orBlank(number(12)),
  labelColor: orBlank(color(0xff000000)),
  labelPadding: orBlank(number(6)),
  unselectedLabelColor: orBlank(color(0xff3d3d3d)),
  tabBarIndicatorSize: memberOf(typeWords.tabIndicatorSize, tabIndicatorSizes),
});
export interface TabBarSettings extends RecordOf<typeof tabBarSettings> {}

export const bottomNavItem = record('BottomNavItem', {
  backgroundColor: orBlank(color(0xffffffff)),
  label: orBlank(text()),
  icon: text(),
  activeIcon: text(),
  link: text('home'),
  linkId: text('0'),
});
export interface BottomNavItem extends RecordOf<typeof bottomNavItem> {}

const firstItem = (label: string, backgroundColor: number, icon: string, activeIcon: string) =>
  bottomNavItem.make({
    label,
    backgroundColor,
    icon: `${iconFamilies.cupertino}.${icon}`,
    activeIcon: `${iconFamilies.cupertino}.${activeIcon}`,
    link: label.toLowerCase(),
  });

export const bottomNavBarSettings = record('BottomNavBarSettings', {
  items: list(bottomNavItem, () => [
    firstItem('Home', 0xff2196f3, 'home', 'house_fill'),
    firstItem('Category', 0xff009688, 'square_grid_2x2', 'square_grid_2x2_fill'),
    firstItem('Cart', 0xffff6e40, 'bag', 'bag_fill'),
    firstItem('Account', 0xff4caf50, 'person_alt_circle', 'person_alt_circle_fill'),
  ]),
  type: memberOf(typeWords.bottomNavBarType, ['fixed', 'shifting']),
  backgroundColor: orBlank(color(0xff2196f3)),
  selectedItemColor: orBlank(color(0xffffffff)),
  unselectedItemColor: orBlank(color(0xb3ffffff)),
  showSelectedLabels: onUnlessFalse,
  showUnselectedLabels: onUnlessFalse,
  elevation: number(8),
});
export interface BottomNavBarSettings extends RecordOf<typeof bottomNavBarSettings> {}
