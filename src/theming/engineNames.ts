/** The theming engine's name on screen and in saved designs. */
export const engineName = 'HueFathom';
export const engineShortName = 'HFM';

/** Names of the engine's types in saved designs, as in `HueFathomScheme.blue`. */
export const engineTypeWords = {
  builtInScheme: `${engineName}Scheme`,
  appBarStyle: `${engineName}AppBarStyle`,
  tabBarStyle: `${engineName}TabBarStyle`,
  inputBorderType: `${engineName}InputBorderType`,
  sliderIndicatorShape: `${engineName}SliderIndicatorShape`,
  schemeColorRole: 'SchemeColorRole',
} as const;
