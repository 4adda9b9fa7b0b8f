/** Choices in the theme editor. Devices store a choice's index and designs its name, so neither may change. */

export const themeModeChoices = ['system', 'light', 'dark'] as const;
/**
 * The union is read off the array, so a choice added there joins the type without a second edit.
 * Without `as const` the type would widen to plain `string`.
 */
export type ThemeModeChoice = (typeof themeModeChoices)[number];

export const surfaceBlendModes = [
  'level',
  'highBackgroundLowScaffold',
  'highSurfaceLowScaffold',
  'highScaffoldLowSurface',
  'highScaffoldLevelSurface',
  'levelSurfacesLowScaffold',
  'highScaffoldLowSurfaces',
  'levelSurfacesLowScaffoldVariantDialog',
  'highScaffoldLowSurfacesVariantDialog',
  'custom',
] as const;
export type SurfaceBlendMode = (typeof surfaceBlendModes)[number];

export const inputBorderTypes = ['outline', 'underline'] as const;

export const appBarStyles = ['primary', 'material', 'surface', 'background', 'scaffoldBackground', 'custom'] as const;
export type AppBarStyle = (typeof appBarStyles)[number];

export const tabBarStyles = ['forAppBar', 'forBackground', 'toolkitDefault', 'universal'] as const;
export type TabBarStyle = (typeof tabBarStyles)[number];

export const systemNavBarStyles = ['system', 'surface', 'background', 'scaffoldBackground', 'transparent'] as const;
export type SystemNavBarStyle = (typeof systemNavBarStyles)[number];

export const navBarLabelBehaviors = ['alwaysShow', 'alwaysHide', 'onlyShowSelected'] as const;
export const railLabelTypes = ['none', 'selected', 'all'] as const;
export const sliderIndicatorShapes = ['rectangular', 'drop'] as const;
export const valueIndicatorVisibilities = ['onlyForDiscrete', 'onlyForContinuous', 'always', 'never'] as const;
export const tabIndicatorSizes = ['tab', 'label'] as const;

/**
 * `platformRules` has an entry for each of these names, so a new choice doesn't compile until its
 * platforms for device and browser are listed there. A choice of null is treated as 'off'.
 */
export const adaptivePlatformChoices = [
  'off',
  'all',
  'apple',
  'appleWeb',
  'desktop',
  'iOSAndDesktop',
  'excludeAndroidFuchsia',
  'excludeWebAndroidFuchsia',
] as const;
export type AdaptivePlatformChoice = (typeof adaptivePlatformChoices)[number];

/**
 * A new platform also has to be added by hand to the lists in `platformRules.ts`. The compiler
 * doesn't ask for it, and even the choice 'all' would not apply on a platform that is missing
 * there.
 */
export const previewPlatforms = ['android', 'iOS', 'windows', 'macOS', 'linux', 'fuchsia'] as const;
export type PreviewPlatform = (typeof previewPlatforms)[number];

/**
 * The order must match the keys of `builtInSchemeData`, with 'custom' last, because
 * `builtInSchemeAt` finds a name by its position. Positions here are three lower than in
 * `schemeList`, which starts with three examples: 'materialBaseline' is 37 here and 40 there.
 */
export const builtInSchemes = [
  'material',
  'materialHc',
  'blue',
  'indigo',
  'hippieBlue',
  'aquaBlue',
  'brandBlue',
  'deepBlue',
  'sakura',
  'mandyRed',
  'red',
  'redWine',
  'purpleBrown',
  'green',
  'money',
  'jungle',
  'greyLaw',
  'wasabi',
  'gold',
  'mango',
  'amber',
  'vesuviusBurn',
  'deepPurple',
  'ebonyClay',
  'barossa',
  'shark',
  'bigStone',
  'damask',
  'bahamaBlue',
  'mallardGreen',
  'espresso',
  'outerSpace',
  'blueWhale',
  'sanJuanBlue',
  'rosewood',
  'blumineBlue',
  'hemlockGrove',
  'materialBaseline',
  'verdunHemlock',
  'dellGenoa',
  'redM3',
  'pinkM3',
  'purpleM3',
  'indigoM3',
  'blueM3',
  'cyanM3',
  'tealM3',
  'greenM3',
  'limeM3',
  'yellowM3',
  'orangeM3',
  'deepOrangeM3',
  'custom',
] as const;
/**
 * 'custom' is part of the type, but `builtInSchemeAt` gives null for the custom scheme instead of
 * this name.
 */
export type BuiltInScheme = (typeof builtInSchemes)[number];

export { type SchemeColorRole, schemeColorRoles } from '../toolkit/theme/colorRoles';
