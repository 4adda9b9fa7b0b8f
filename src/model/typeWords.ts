import { engineTypeWords } from '../theming/engineNames';

/**
 * The words before the dot in stored names: "Brightness.dark". Saved designs and the shop's app use them, so they are
 * final. Only names that are stored for the first time get them: one that was read keeps the word that it came with.
 * Those of icon names stand in catalogues/icons/iconFamilies.ts.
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
