import type { SchemeColorRole } from '../toolkit/theme/colorRoles';
import type { Brightness } from '../toolkit/theme/Theme';
import { contrastingRole, mainRoles, surfaceRoles } from './contrastingRole';

/** Ways to generate a scheme from key colours. Settings store the index, so the order must not change. */
export const tonePresets = [
  'disabled',
  'material',
  'soft',
  'vivid',
  'vividSurfaces',
  'highContrast',
  'ultraContrast',
  'jolly',
  'vividBackground',
  'oneHue',
] as const;
export type TonePreset = (typeof tonePresets)[number];

/** How colourful each palette is. A missing value is taken from the key colour. */
export interface PaletteChroma {
  primaryChroma?: number;
  primaryMinChroma: number;
  secondaryChroma?: number;
  secondaryMinChroma?: number;
  tertiaryChroma?: number;
  tertiaryMinChroma?: number;
  /** Degrees between the primary and the tertiary hue if there is no tertiary key colour. */
  tertiaryHueRotation: number;
  neutralChroma: number;
  neutralVariantChroma: number;
}

/** The tone of each colour role in its palette, from 0 (black) to 100 (white). */
export type RoleTones = Record<SchemeColorRole, number>;

type Main = (typeof mainRoles)[number];
type MainRole = Main | `${Main}Container`;

/** Gives all main colours the same tones: their own, that of text on them, and those of their containers. */
const mainTones = (main: number, onMain: number, container: number, onContainer: number) =>
  Object.fromEntries(
    mainRoles.flatMap((role) => [
      [role, main],
      [contrastingRole[role], onMain],
      [`${role}Container`, container],
      [contrastingRole[`${role}Container`], onContainer],
    ]),
  ) as Record<MainRole | `on${Capitalize<MainRole>}`, number>;

const material3Tones: Record<Brightness, RoleTones> = {
  light: {
    ...mainTones(40, 100, 90, 10),
    background: 99,
    onBackground: 10,
    surface: 99,
    onSurface: 10,
    surfaceVariant: 90,
    onSurfaceVariant: 30,
    outline: 50,
    outlineVariant: 80,
    shadow: 0,
    scrim: 0,
    inverseSurface: 20,
    onInverseSurface: 95,
    inversePrimary: 80,
    surfaceTint: 40,
  },
  dark: {
    ...mainTones(80, 20, 30, 90),
    onErrorContainer: 80,
    background: 10,
    onBackground: 90,
    surface: 10,
    onSurface: 90,
    surfaceVariant: 30,
    onSurfaceVariant: 80,
    outline: 60,
    outlineVariant: 30,
    shadow: 0,
    scrim: 0,
    inverseSurface: 90,
    onInverseSurface: 20,
    inversePrimary: 40,
    surfaceTint: 80,
  },
};
const usualChroma = { primaryMinChroma: 48, tertiaryHueRotation: 60, neutralChroma: 4, neutralVariantChroma: 8 };
interface PresetDifferences extends Record<Brightness, Partial<RoleTones>> {
  chroma: Partial<PaletteChroma>;
}

const material: PresetDifferences = { chroma: { secondaryChroma: 16, tertiaryChroma: 24 }, light: {}, dark: {} };

const vividSurfaces = {
  chroma: { primaryMinChroma: 50, neutralChroma: 5, neutralVariantChroma: 10 },
  light: {
    primary: 30,
    onPrimary: 98,
    onSecondary: 98,
    onTertiary: 98,
    onError: 98,
    background: 98,
    surface: 95,
    onSurfaceVariant: 20,
    inverseSurface: 30,
    surfaceTint: 30,
  },
  dark: {
    onPrimary: 10,
    primaryContainer: 20,
    onSecondary: 10,
    onTertiary: 10,
    surface: 20,
    onSurfaceVariant: 95,
    inverseSurface: 95,
  },
} satisfies PresetDifferences;

/** Only those values of each preset that differ from the usual chroma and the tones of Material 3. */
const differences: Record<TonePreset, PresetDifferences> = {
  disabled: material,
  material,
  soft: {
    chroma: { primaryChroma: 30, primaryMinChroma: 0, secondaryChroma: 14, tertiaryChroma: 20 },
    light: {},
    dark: {},
  },
  vivid: {
    chroma: { primaryMinChroma: 50 },
    light: { primary: 30, surface: 98, surfaceTint: 30 },
    dark: { onPrimary: 10, primaryContainer: 20, background: 5 },
  },
  vividSurfaces,
  highContrast: {
    chroma: { primaryMinChroma: 65, secondaryMinChroma: 55, tertiaryMinChroma: 55 },
    light: { primary: 30, tertiary: 30, tertiaryContainer: 95, errorContainer: 95, surfaceTint: 30 },
    dark: {
      onPrimary: 10,
      primaryContainer: 20,
      onSecondary: 10,
      secondaryContainer: 20,
      onTertiary: 10,
      tertiaryContainer: 20,
      onError: 10,
      errorContainer: 20,
      onErrorContainer: 90,
    },
  },
  ultraContrast: {
    chroma: {
      primaryMinChroma: 60,
      secondaryMinChroma: 70,
      tertiaryMinChroma: 65,
      neutralChroma: 3,
      neutralVariantChroma: 6,
    },
    light: {
      primary: 20,
      onPrimaryContainer: 5,
      onSecondaryContainer: 5,
      tertiary: 30,
      tertiaryContainer: 95,
      onTertiaryContainer: 5,
      errorContainer: 95,
      onErrorContainer: 5,
      onBackground: 0,
      onSurface: 0,
      surfaceVariant: 95,
      onSurfaceVariant: 10,
      outline: 40,
      outlineVariant: 70,
      onInverseSurface: 99,
      inversePrimary: 90,
      surfaceTint: 30,
    },
    dark: {
      primary: 90,
      onPrimary: 5,
      onPrimaryContainer: 98,
      secondary: 95,
      onSecondary: 5,
      onSecondaryContainer: 98,
      tertiary: 95,
      onTertiary: 5,
      onTertiaryContainer: 98,
      onError: 5,
      onErrorContainer: 98,
      background: 5,
      onBackground: 99,
      surface: 5,
      onSurface: 99,
      surfaceVariant: 20,
      onSurfaceVariant: 95,
      outline: 80,
      outlineVariant: 50,
      onInverseSurface: 10,
      surfaceTint: 95,
    },
  },
  jolly: {
    chroma: {
      primaryMinChroma: 55,
      secondaryMinChroma: 40,
      tertiaryChroma: 40,
      neutralChroma: 6,
      neutralVariantChroma: 10,
    },
    light: {
      primary: 30,
      onPrimary: 99,
      secondary: 50,
      onSecondary: 99,
      secondaryContainer: 95,
      onTertiary: 99,
      onError: 99,
      surfaceTint: 30,
    },
    dark: { onPrimary: 10, secondary: 90, onSecondary: 10, secondaryContainer: 20, onTertiary: 10, onError: 10 },
  },
  vividBackground: {
    ...vividSurfaces,
    light: { ...vividSurfaces.light, background: 95, surface: 98 },
    dark: { ...vividSurfaces.dark, background: 20, surface: 10 },
  },
  oneHue: {
    chroma: { primaryMinChroma: 55, secondaryChroma: 26, tertiaryChroma: 36, tertiaryHueRotation: 0 },
    light: { secondaryContainer: 95, tertiary: 30, tertiaryContainer: 80 },
    dark: { tertiary: 90, tertiaryContainer: 40, onTertiaryContainer: 95 },
  },
};

const presets = tonePresets.map((name) => {
  const { chroma, light, dark } = differences[name];
  return {
    chroma: { ...usualChroma, ...chroma },
    light: { ...material3Tones.light, ...light },
    dark: { ...material3Tones.dark, ...dark },
  };
});

export const chromaOfPreset = (index: number): PaletteChroma => presets[index]!.chroma;
export const tonesOfPreset = (index: number, brightness: Brightness): RoleTones => presets[index]![brightness];

/** Makes text plain black or white on the main colours, on surfaces, or on both. */
export function withBlackAndWhite(tones: RoleTones, onMains: boolean, onSurfaces: boolean): RoleTones {
  const mains = onMains ? mainRoles.flatMap((role) => [role, `${role}Container`] as const) : [];
  const changed = { ...tones };
  for (const role of [...mains, ...(onSurfaces ? surfaceRoles : [])]) {
    changed[contrastingRole[role]] = tones[role] <= 60 ? 100 : 0;
  }
  return changed;
}
