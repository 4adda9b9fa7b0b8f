import type { Argb } from './color';
import type { SchemeColorRole } from './colorRoles';
import type { ComponentValues } from './componentValues';

export type Brightness = 'light' | 'dark';

/** The colours of a theme that belong to no role of its scheme. */
export const themeColorNames = [
  'primaryColor',
  'primaryDark',
  'primaryLight',
  'secondaryHeader',
  'canvas',
  'card',
  'scaffoldBackground',
  'dialogBackground',
  'indicator',
  'divider',
  'disabled',
  'hover',
  'focus',
  'highlight',
  'splash',
  'shadowColor',
  'hint',
  'unselected',
] as const;
export type ThemeColorName = (typeof themeColorNames)[number];

export const textStyleNames = [
  'displayLarge',
  'displayMedium',
  'displaySmall',
  'headlineLarge',
  'headlineMedium',
  'headlineSmall',
  'titleLarge',
  'titleMedium',
  'titleSmall',
  'bodyLarge',
  'bodyMedium',
  'bodySmall',
  'labelLarge',
  'labelMedium',
  'labelSmall',
] as const;
export type TextStyleName = (typeof textStyleNames)[number];

export interface TextStyle {
  color: Argb;
  /** In pixels, like the line height and the letter spacing. */
  fontSize: number;
  lineHeight: number;
  letterSpacing: number;
  fontWeight: number;
}
export type TextTheme = Record<TextStyleName, TextStyle>;

/** Everything that gives components their look, as plain data. */
export interface Theme {
  /** Which scheme the colours come from. A change of scheme is animated, a change of its colours is not. */
  scheme: string;
  brightness: Brightness;
  material3: boolean;
  colors: Record<SchemeColorRole, Argb>;
  themeColors: Record<ThemeColorName, Argb>;
  /** A family of the font catalogue; null leaves the platform's own. */
  fontFamily: string | null;
  textTheme: TextTheme;
  /** For text on the primary colour: the same styles in other colours. */
  primaryTextTheme: TextTheme;
  components: ComponentValues;
}
