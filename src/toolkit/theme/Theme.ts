import type { Argb } from './color';
import type { SchemeColorRole } from './colorRoles';
import type { ComponentValues } from './componentValues';

export type Brightness = 'light' | 'dark';

/** Colours of a theme that aren't roles of its colour scheme. */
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
  /** In pixels, like `lineHeight` and `letterSpacing`. */
  fontSize: number;
  lineHeight: number;
  letterSpacing: number;
  fontWeight: number;
}
export type TextTheme = Record<TextStyleName, TextStyle>;

/** Everything that gives components their look, as plain data. */
export interface Theme {
  /** Identifies the colour scheme. Another scheme is animated in, a changed colour of the same scheme isn't. */
  scheme: string;
  brightness: Brightness;
  material3: boolean;
  colors: Record<SchemeColorRole, Argb>;
  themeColors: Record<ThemeColorName, Argb>;
  /** A font family of the catalogue; null uses the platform's own font. */
  fontFamily: string | null;
  textTheme: TextTheme;
  /** Text styles for text on the primary colour. They differ from `textTheme` only in colour. */
  primaryTextTheme: TextTheme;
  components: ComponentValues;
}
