/*
 * Puts the example, built-in and custom schemes in one list and gives their colours by index and
 * brightness. `schemeColorsAt` is the centre: it reads a scheme from the list, or the owner's
 * settings for the custom one, and then decides whether the dark colours are the defined ones or
 * are mixed from the light ones. `schemeDataAt` and `selectedSchemeData` wrap its result with a
 * name and description. `builtInSchemeAt` turns an index into a name, which works only while
 * `schemeList` and `builtInSchemes` keep the same order.
 */
import type { Brightness } from '../toolkit/theme/Theme';
import { builtInSchemeData, type SchemeData } from './builtInSchemes';
import { type BuiltInScheme, builtInSchemes } from './enumerations';
import { defaultError, deriveDarkColors, type SchemeColors, schemeColorsFrom } from './schemeColors';
import type { ThemeSettingKey, ThemeSettingValues } from './settings';

/**
 * Has no error colours, so `effectiveSchemeColors` adds the defaults of Material 2. Being marked
 * for Material 2, it also takes part in the swap of legacy colours.
 */
const midnight: SchemeData = {
  name: 'Example Midnight',
  description:
    'Midnight blue theme, created as an in code example by using custom color values for all colors in the scheme',
  light: {
    primary: 0xff00296b,
    primaryContainer: 0xffa0c2ed,
    secondary: 0xffd26900,
    secondaryContainer: 0xffffd270,
    tertiary: 0xff5c5c95,
    tertiaryContainer: 0xffc8dbf8,
    appBarColor: 0xffc8dcf8,
    forMaterial2: true,
  },
  dark: {
    primary: 0xffb1cff5,
    primaryContainer: 0xff3873ba,
    secondary: 0xffffd270,
    secondaryContainer: 0xffd26900,
    tertiary: 0xffc9cbfc,
    tertiaryContainer: 0xff535393,
    appBarColor: 0xff00102b,
    forMaterial2: true,
  },
};

const greens: SchemeData = {
  name: 'Example Greens',
  description:
    'Vivid green theme, created as an in code example from one primary color in light mode and another primary for dark mode',
  // A getter, so the colours are computed anew on each read and not while `schemeList` is built.
  // Spreading this object would run it and freeze the result.
  get light() {
    return schemeColorsFrom(0xff065808, 'light');
  },
  get dark() {
    return schemeColorsFrom(0xff629f80, 'dark');
  },
};

const redAndBlue: SchemeData = {
  name: 'Example Red & Blue',
  description:
    'Classic red and blue, created as an in code example from only light theme mode primary and secondary colors',
  // The tertiary colour is derived from the blue primary and not from the given red.
  get light() {
    return schemeColorsFrom(0xff1145a4, 'light', { secondary: 0xffb61d1d, forMaterial2: true });
  },
  // Used while the owner doesn't ask for computed dark colours; otherwise `schemeColorsAt` starts
  // from `light` with the owner's level. The level of 30 here lifts a channel of 100 to about 146,
  // and the swap makes the lightened container the primary colour.
  get dark() {
    return deriveDarkColors(this.light, 30, true);
  },
};

/**
 * `schemeColorsAt` takes the owner's colours for this entry, so the ones here show up only where
 * `schemeList` is read directly.
 */
const customizable: SchemeData = {
  name: 'Customizable',
  description: 'Define a custom color scheme',
  light: { ...builtInSchemeData.material.light, appBarColor: 0xff018786, forMaterial2: false },
  dark: { ...builtInSchemeData.material.dark, appBarColor: 0xff03dac6, forMaterial2: false },
};

/** The schemes in the theme editor. Stored settings and designs contain the index, so the order must not change. */
export const schemeList: readonly SchemeData[] = [
  midnight,
  greens,
  redAndBlue,
  ...Object.values(builtInSchemeData),
  customizable,
];

/**
 * Must equal the number of examples that come before the built-in schemes in `schemeList`.
 */
const FIRST_BUILT_IN = 3;
export const CUSTOM_SCHEME = schemeList.length - 1;

/** The name of a built-in scheme in saved designs; null for the examples and the custom scheme. */
export function builtInSchemeAt(index: number): BuiltInScheme | null {
  // Index 3 gives the first name and 54 the last one; 55 is the custom scheme and gives null, as
  // does a negative index.
  return index >= FIRST_BUILT_IN && index < CUSTOM_SCHEME ? builtInSchemes[index - FIRST_BUILT_IN]! : null;
}

/**
 * `satisfies` checks that these are real setting names but keeps each literal, so that `ownColors`
 * can look up settings with exact types.
 */
export const ownColorSettings = {
  light: {
    primary: 'primaryLight',
    primaryContainer: 'primaryContainerLight',
    secondary: 'secondaryLight',
    secondaryContainer: 'secondaryContainerLight',
    tertiary: 'tertiaryLight',
    tertiaryContainer: 'tertiaryContainerLight',
  },
  dark: {
    primary: 'primaryDark',
    primaryContainer: 'primaryContainerDark',
    secondary: 'secondaryDark',
    secondaryContainer: 'secondaryContainerDark',
    tertiary: 'tertiaryDark',
    tertiaryContainer: 'tertiaryContainerDark',
  },
} as const satisfies Record<Brightness, Partial<Record<keyof SchemeColors, ThemeSettingKey>>>;

/**
 * `forMaterial2` is left out and counts as false, so the swap of legacy colours doesn't touch the
 * owner's scheme.
 */
function ownColors(settings: Readonly<ThemeSettingValues>, brightness: Brightness): SchemeColors {
  const keys = ownColorSettings[brightness];
  return {
    primary: settings[keys.primary],
    primaryContainer: settings[keys.primaryContainer],
    secondary: settings[keys.secondary],
    secondaryContainer: settings[keys.secondaryContainer],
    tertiary: settings[keys.tertiary],
    tertiaryContainer: settings[keys.tertiaryContainer],
    appBarColor: settings[keys.secondaryContainer],
    error: defaultError[brightness],
  };
}

export const hasOwnScheme = ({ schemeIndex }: Readonly<Pick<ThemeSettingValues, 'schemeIndex'>>): boolean =>
  schemeIndex === CUSTOM_SCHEME;

type DarkColorSettings = Pick<ThemeSettingValues, 'useToDarkMethod' | 'useKeyColors'>;

/**
 * Key colours stop the computation for the custom scheme only, since `tonalPalettes` may need its
 * own dark colours as keys. With both settings on, scheme 0 is still computed and scheme 55 is
 * not.
 */
const computesDarkColors = (index: number, { useToDarkMethod, useKeyColors }: Readonly<DarkColorSettings>) =>
  useToDarkMethod && !(index === CUSTOM_SCHEME && useKeyColors);

/** Whether the theme for one brightness is based on colours that the owner has defined. */
export const hasOwnColors = (
  settings: Readonly<DarkColorSettings & Pick<ThemeSettingValues, 'schemeIndex'>>,
  brightness: Brightness,
): boolean => hasOwnScheme(settings) && (brightness === 'light' || !computesDarkColors(CUSTOM_SCHEME, settings));

/** A scheme's colours. The custom scheme has the owner's, and dark colours are computed if the owner wants that. */
export function schemeColorsAt(
  index: number,
  settings: Readonly<ThemeSettingValues>,
  brightness: Brightness,
): SchemeColors {
  // The index must lie within `schemeList`: the `!` checks nothing at run time, and reading a side
  // of a missing entry throws.
  const defined = (side: Brightness) =>
    index === CUSTOM_SCHEME ? ownColors(settings, side) : schemeList[index]![side];
  if (brightness === 'light' || !computesDarkColors(index, settings)) return defined(brightness);
  // Starts from the light colours even if the scheme defines dark ones. The result has no error
  // colour, which `effectiveSchemeColors` fills in for the dark side.
  return deriveDarkColors(defined('light'), settings.darkMethodLevel, settings.toDarkSwapPrimaryAndContainer);
}

export function schemeDataAt(index: number, settings: Readonly<ThemeSettingValues>): SchemeData {
  const { name, description } = schemeList[index]!;
  return {
    name: index === CUSTOM_SCHEME ? 'Custom' : name,
    description,
    light: schemeColorsAt(index, settings, 'light'),
    dark: schemeColorsAt(index, settings, 'dark'),
  };
}

export const selectedSchemeData = (settings: Readonly<ThemeSettingValues>): SchemeData =>
  schemeDataAt(settings.schemeIndex, settings);
