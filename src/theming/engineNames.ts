/** What the theming engine is called on screen, and what saved designs call it. */
export const engineName = 'HueFathom';
export const engineShortName = 'HFM';

/** The engine's words among the type words of saved designs: `HueFathomScheme.blue`. */
export const engineTypeWords = {
  builtInScheme: `${engineName}Scheme`,
  appBarStyle: `${engineName}AppBarStyle`,
  tabBarStyle: `${engineName}TabBarStyle`,
  inputBorderType: `${engineName}InputBorderType`,
  sliderIndicatorShape: `${engineName}SliderIndicatorShape`,
  schemeColorRole: 'SchemeColorRole',
} as const;
