import { type Argb, blendOver, withOpacity } from '../toolkit/theme/color';
import type { Brightness } from '../toolkit/theme/Theme';
import { hueChromaTone, toneColor } from './tones';

/** The colours that define one brightness of a scheme. What is missing is worked out from the others. */
export interface SchemeColors {
  primary: Argb;
  primaryContainer?: Argb;
  secondary: Argb;
  secondaryContainer?: Argb;
  tertiary?: Argb;
  tertiaryContainer?: Argb;
  appBarColor?: Argb;
  error?: Argb;
  /** Made for Material 2, which shows the secondary colour where Material 3 shows the tertiary one. */
  forMaterial2?: boolean;
}

/** The six main colours of a scheme. One that it lacks is the same as its nearest. */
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

/** The error colours of Material 2, for schemes that have none of their own. */
export const defaultError = { light: 0xffb00020, dark: 0xffcf6679 };
export const material3Error = { light: 0xffba1a1a, dark: 0xffffb4ab };

const containerTone = { light: 90, dark: 30 };

/** The quiet companion of a colour: the same hue as a pale (in the dark: a deep) background. */
function containerOf(color: Argb, brightness: Brightness): Argb {
  const { hue, chroma } = hueChromaTone(color);
  return toneColor(hue, Math.min(chroma * 0.8, 40), containerTone[brightness]);
}

/** Stays a warning, however pale the error colour is. */
export const errorContainerOf = (error: Argb, brightness: Brightness): Argb =>
  toneColor(hueChromaTone(error).hue, 84, containerTone[brightness]);

/** A whole set of colours from one or two. */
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

/** Which colours of a scheme count beside the primary one, by the stored number. The others are worked out. */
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
  /** Secondary and tertiary change places in schemes made for Material 2, which suits them to Material 3. */
  swapLegacy: boolean;
  /** Primary and secondary change places. */
  swapMains: boolean;
}

/** A scheme's colours as the theme uses them. */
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

/** Dark colours out of light ones: each a little whiter, with the mains and their containers changing places if wanted. */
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
