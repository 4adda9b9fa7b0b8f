import { engineTypeWords } from '../theming/engineNames';

/**
 * The words before the dot in stored names, such as "Brightness.dark". Don't change them: saved designs and the shop's
 * app use them. The words for icons are in catalogues/icons/iconFamilies.ts.
 */
export const typeWords = {
  fontWeight: 'FontWeight',
  fontStyle: 'FontStyle',
  textBaseline: 'TextBaseline',
  imageFit: 'ImageFit',
  alignment: 'Alignment',
  pageIndicator: 'PageIndicatorLayout',
  carouselLayout: 'SwiperLayout',
  carouselPagination: 'SwiperPagination',
  brightness: 'Brightness',
  themeMode: 'ThemeMode',
  bottomNavBarType: 'BottomNavigationBarType',
  tabIndicatorSize: 'TabBarIndicatorSize',

  ...engineTypeWords,
  valueIndicatorVisibility: 'ShowValueIndicator',
  navBarLabelBehavior: 'NavigationDestinationLabelBehavior',
  railLabelType: 'NavigationRailLabelType',
  adaptivePlatformChoice: 'AdaptiveTheme',
} as const;
