import { type Argb, withOpacity } from './color';
import type { Brightness, TextStyle, TextStyleName, TextTheme } from './Theme';

/** Size, line height, letter spacing and weight of each text style. */
type Typography = Record<TextStyleName, readonly [number, number, number, number]>;

const typography2021: Typography = {
  displayLarge: [57, 64, -0.25, 400],
  displayMedium: [45, 52, 0, 400],
  displaySmall: [36, 44, 0, 400],
  headlineLarge: [32, 40, 0, 400],
  headlineMedium: [28, 36, 0, 400],
  headlineSmall: [24, 32, 0, 400],
  titleLarge: [22, 28, 0, 400],
  titleMedium: [16, 24, 0.15, 500],
  titleSmall: [14, 20, 0.1, 500],
  bodyLarge: [16, 24, 0.5, 400],
  bodyMedium: [14, 20, 0.25, 400],
  bodySmall: [12, 16, 0.4, 400],
  labelLarge: [14, 20, 0.1, 500],
  labelMedium: [12, 16, 0.5, 500],
  labelSmall: [11, 16, 0.5, 500],
};

const typography2018: Typography = {
  displayLarge: [96, 112, -1.5, 300],
  displayMedium: [60, 72, -0.5, 300],
  displaySmall: [48, 56, 0, 400],
  headlineLarge: [40, 48, 0.25, 400],
  headlineMedium: [34, 40, 0.25, 400],
  headlineSmall: [24, 32, 0, 400],
  titleLarge: [20, 24, 0.15, 500],
  titleMedium: [16, 24, 0.15, 400],
  titleSmall: [14, 20, 0.1, 500],
  bodyLarge: [16, 24, 0.5, 400],
  bodyMedium: [14, 20, 0.25, 400],
  bodySmall: [12, 16, 0.4, 400],
  labelLarge: [14, 16, 1.25, 500],
  labelMedium: [11, 16, 1.5, 400],
  labelSmall: [10, 16, 1.5, 400],
};

/** Text styles that Material's typography of 2018 prints fainter. */
const faint: readonly TextStyleName[] = [
  'displayLarge',
  'displayMedium',
  'displaySmall',
  'headlineLarge',
  'headlineMedium',
  'bodySmall',
];

/** The 15 text styles in `color`, made for a light or a dark `background`. */
export function textThemeIn(color: Argb, material3: boolean, background: Brightness): TextTheme {
  const strength = (name: TextStyleName) => {
    if (material3) return 1;
    if (background === 'dark') return faint.includes(name) ? 0.7 : 1;
    return faint.includes(name) ? 0.54 : 0.87;
  };
  const styles = Object.entries(material3 ? typography2021 : typography2018).map(
    ([name, [fontSize, lineHeight, letterSpacing, fontWeight]]): [string, TextStyle] => [
      name,
      { color: withOpacity(color, strength(name as TextStyleName)), fontSize, lineHeight, letterSpacing, fontWeight },
    ],
  );
  return Object.fromEntries(styles) as TextTheme;
}
