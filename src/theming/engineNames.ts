/** What the theming engine is called on screen, and what saved designs call it. */
export const engineName = 'HueFathom';
export const engineShortName = 'HFM';

/** Saved designs name a choice as `HueFathomScheme.blue`. The shop's app reads these names: they are final. */
export const storedEnumerationNames = {
  builtInScheme: `${engineName}Scheme`,
  appBarStyle: `${engineName}AppBarStyle`,
  tabBarStyle: `${engineName}TabBarStyle`,
  inputBorderType: `${engineName}InputBorderType`,
  sliderIndicatorShape: `${engineName}SliderIndicatorShape`,
  schemeColorRole: 'SchemeColorRole',
  valueIndicatorVisibility: 'ValueIndicatorVisibility',
  tabIndicatorSize: 'TabIndicatorSize',
  navBarLabelBehavior: 'NavBarLabelBehavior',
  railLabelType: 'RailLabelType',
  adaptivePlatformChoice: 'AdaptivePlatformChoice',
} as const;
