import { type Argb, blendOver, withOpacity } from '../toolkit/theme/color';
import type { Brightness } from '../toolkit/theme/Theme';
import { hueChromaTone, toneColor } from './tones';

/** The colours that define a scheme for one brightness. Missing colours are computed from the others. */
export interface SchemeColors {
  primary: Argb;
  primaryContainer?: Argb;
  secondary: Argb;
  secondaryContainer?: Argb;
  tertiary?: Argb;
  tertiaryContainer?: Argb;
  appBarColor?: Argb;
  error?: Argb;
  /** True if the secondary colour is the strong one. In schemes for Material 3 that is the tertiary colour. */
  forMaterial2?: boolean;
}

/** The six main colours of a scheme. A missing colour is replaced by the one that is closest in meaning. */
export function mainColorsOf({
  primary,
  primaryContainer = primary,
  secondary,
  secondaryContainer = secondary,
  tertiary = secondary,
  tertiaryContainer = tertiary,
}: SchemeColors) {
  return { primary, primaryContainer, secondary, secondaryContainer, tertiary, tertiaryContainer };
}

/** The error colours of Material 2, for schemes without error colours. */
export const defaultError = { light: 0xffb00020, dark: 0xffcf6679 };
export const material3Error = { light: 0xffba1a1a, dark: 0xffffb4ab };

const containerTone = { light: 90, dark: 30 };

/** A container colour has the hue of its main colour, but is pale in light themes and deep in dark ones. */
function containerOf(color: Argb, brightness: Brightness): Argb {
  const { hue, chroma } = hueChromaTone(color);
  return toneColor(hue, Math.min(chroma * 0.8, 40), containerTone[brightness]);
}

/** The container's colour is strong, so that it still warns when the error colour is pale. */
export const errorContainerOf = (error: Argb, brightness: Brightness): Argb =>
  toneColor(hueChromaTone(error).hue, 84, containerTone[brightness]);

/** Computes a whole scheme from the primary colour and any others that are given. */
export function schemeColorsFrom(primary: Argb, brightness: Brightness, given: Partial<SchemeColors> = {}) {
  const { hue, chroma, tone } = hueChromaTone(primary);
  const secondary = given.secondary ?? toneColor(hue, chroma * 0.5, tone);
  const tertiary = given.tertiary ?? toneColor((hue + 60) % 360, chroma * 0.7, tone);
  return {
    primaryContainer: containerOf(primary, brightness),
    secondaryContainer: containerOf(secondary, brightness),
    tertiaryContainer: containerOf(tertiary, brightness),
    appBarColor: tertiary,
    ...given,
    primary,
    secondary,
    tertiary,
  } satisfies SchemeColors;
}

type DefinedColor = Exclude<keyof SchemeColors, 'forMaterial2'>;

/** The colours of a scheme that are used besides the primary one, by the value of the setting `usedColors`. */
const usedColorNames: Record<number, readonly DefinedColor[]> = {
  1: [],
  2: ['secondary'],
  3: ['secondary', 'primaryContainer'],
  4: ['secondary', 'primaryContainer', 'secondaryContainer'],
  5: ['secondary', 'primaryContainer', 'secondaryContainer', 'tertiary'],
  6: ['secondary', 'primaryContainer', 'secondaryContainer', 'tertiary', 'tertiaryContainer'],
  7: ['secondary', 'tertiary'],
};
const ALL_COLORS = 6;

interface ColorModifiers {
  usedColors: number;
  /** Swaps secondary and tertiary colours in schemes for Material 2, which makes them suit Material 3. */
  swapLegacy: boolean;
  /** Swaps primary and secondary colours. */
  swapMains: boolean;
}

/** All colours of a scheme, with missing ones computed and the owner's swaps applied. */
export function effectiveSchemeColors(
  defined: SchemeColors,
  brightness: Brightness,
  { usedColors, swapLegacy, swapMains }: ColorModifiers,
): Required<SchemeColors> {
  const names = usedColorNames[usedColors] ?? usedColorNames[ALL_COLORS]!;
  const given = names.filter((name) => defined[name] !== undefined).map((name) => [name, defined[name]]);
  const complete = schemeColorsFrom(defined.primary, brightness, Object.fromEntries(given));
  const colors = {
    ...complete,
    appBarColor: defined.appBarColor ?? complete.appBarColor,
    error: defined.error ?? defaultError[brightness],
    forMaterial2: defined.forMaterial2 ?? false,
  };
  const modern = swapLegacy && colors.forMaterial2 ? swapped(colors, 'secondary', 'tertiary') : colors;
  return swapMains ? swapped(modern, 'primary', 'secondary') : modern;
}

type Main = 'primary' | 'secondary' | 'tertiary';
const swapped = (colors: Required<SchemeColors>, one: Main, other: Main): Required<SchemeColors> => ({
  ...colors,
  [one]: colors[other],
  [other]: colors[one],
  [`${one}Container`]: colors[`${other}Container`],
  [`${other}Container`]: colors[`${one}Container`],
});

/** Computes dark colours by mixing white into the light ones. `level` is the share of white in percent. */
export function deriveDarkColors(light: SchemeColors, level: number, swapsMainsAndContainers: boolean): SchemeColors {
  const white = withOpacity(0xffffff, Math.floor((Math.min(100, Math.max(0, level)) * 255) / 100) / 255);
  const whiter = (color: Argb) => blendOver(white, color);
  const tertiary = light.tertiary ?? light.secondary;
  const pair = (main: Argb, container = main): [Argb, Argb] =>
    swapsMainsAndContainers ? [whiter(container), whiter(main)] : [whiter(main), whiter(container)];
  const [primary, primaryContainer] = pair(light.primary, light.primaryContainer);
  const [secondary, secondaryContainer] = pair(light.secondary, light.secondaryContainer);
  const [darkTertiary, tertiaryContainer] = pair(tertiary, light.tertiaryContainer);
  return {
    primary,
    primaryContainer,
    secondary,
    secondaryContainer,
    tertiary: darkTertiary,
    tertiaryContainer,
    appBarColor: light.appBarColor && whiter(light.appBarColor),
    forMaterial2: light.forMaterial2,
  };
}
