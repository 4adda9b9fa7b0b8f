/*
 * Turns the owner's settings into tonal palettes and into the tone that each colour role takes
 * from them. `tonalPalettes` gets the scheme's colours from `usedSchemeColors`, leaves out the
 * keys that the owner has switched off, and lets `tonalPalettesFromKeys` reduce the rest to hue
 * and chroma. For the colour of a generated role, `paletteOfRole` names the palette and
 * `schemeTones` gives the tone to ask it for. Nothing is stored between calls, so the results
 * follow from the arguments alone.
 */
import type { Argb } from '../toolkit/theme/color';
import type { SchemeColorRole } from '../toolkit/theme/colorRoles';
import type { Brightness } from '../toolkit/theme/Theme';
import { effectiveSchemeColors, type SchemeColors } from './schemeColors';
import { CUSTOM_SCHEME, schemeColorsAt } from './schemes';
import type { ThemeSettingValues } from './settings';
import { themeInput } from './ThemeInput';
import { chromaOfPreset, type PaletteChroma, type RoleTones, tonesOfPreset, withBlackAndWhite } from './tonePresets';
import { hueChromaTone, toneColor } from './tones';

export type PaletteName = 'primary' | 'secondary' | 'tertiary' | 'error' | 'neutral' | 'neutralVariant';
/** Returns a palette's colour for a tone from 0 (black) to 100 (white). */
export type TonalPalette = (tone: number) => Argb;
export type TonalPalettes = Record<PaletteName, TonalPalette>;

/**
 * Only the hue and chroma of these colours count. Their own tone is dropped, since a palette is
 * asked for its tones later.
 */
interface KeyColors {
  primary: Argb;
  secondary?: Argb | undefined;
  tertiary?: Argb | undefined;
  /** The colour that tints the greys. */
  neutral?: Argb | undefined;
}

const palette =
  (hue: number, chroma: number): TonalPalette =>
  (tone) =>
    toneColor(hue, chroma, tone);

/**
 * Keys that are missing fall back on the primary one. The error palette has a fixed hue and
 * chroma, so no key or preset changes it.
 */
export function tonalPalettesFromKeys(keys: KeyColors, chroma: PaletteChroma): TonalPalettes {
  const primary = hueChromaTone(keys.primary);
  const secondary = keys.secondary === undefined ? primary : hueChromaTone(keys.secondary);
  // Without a key of its own the tertiary hue is turned away from the primary one. The remainder
  // keeps it on the colour circle: hue 330 turned by 60 gives 30.
  const tertiary =
    keys.tertiary === undefined
      ? { hue: (primary.hue + chroma.tertiaryHueRotation) % 360, chroma: primary.chroma }
      : hueChromaTone(keys.tertiary);
  const neutral = keys.neutral === undefined ? primary : hueChromaTone(keys.neutral);
  // A chroma fixed by the preset replaces the key's, even if it is 0, and the minimum is applied
  // afterwards. A key with chroma 30 and a minimum of 48 gives 48; a minimum that is undefined
  // counts as 0.
  const atLeast = (wanted: number, least = 0) => Math.max(wanted, least);
  return {
    primary: palette(primary.hue, atLeast(chroma.primaryChroma ?? primary.chroma, chroma.primaryMinChroma)),
    secondary: palette(secondary.hue, atLeast(chroma.secondaryChroma ?? secondary.chroma, chroma.secondaryMinChroma)),
    tertiary: palette(tertiary.hue, atLeast(chroma.tertiaryChroma ?? tertiary.chroma, chroma.tertiaryMinChroma)),
    error: palette(25, 84),
    neutral: palette(neutral.hue, chroma.neutralChroma),
    neutralVariant: palette(neutral.hue, chroma.neutralVariantChroma),
  };
}

/**
 * With chroma 0 the hue no longer matters, so the keys have no visible effect. The error palette
 * doesn't read these values and stays coloured.
 */
const colorless: PaletteChroma = {
  primaryChroma: 0,
  primaryMinChroma: 0,
  secondaryChroma: 0,
  tertiaryChroma: 0,
  tertiaryHueRotation: 0,
  neutralChroma: 0,
  neutralVariantChroma: 0,
};

/** The chosen scheme's colours after the owner's changes. `themeBrightness` is that of the theme that uses them. */
export function usedSchemeColors(
  settings: Readonly<ThemeSettingValues>,
  brightness: Brightness,
  themeBrightness = brightness,
): Required<SchemeColors> {
  // Read for the theme that uses the colours, not for the side they come from, because a dark
  // theme can be built from light colours.
  const { swapMains } = themeInput(settings, themeBrightness);
  // The legacy swap runs before the swap of the main colours. With both on, a scheme for Material
  // 2 ends up with its tertiary colour as primary, its primary as secondary and its secondary as
  // tertiary.
  return effectiveSchemeColors(schemeColorsAt(settings.schemeIndex, settings, brightness), brightness, {
    usedColors: settings.usedColors,
    swapLegacy: settings.useMaterial3 && settings.swapLegacyColors,
    swapMains,
  });
}

/** The palettes for one brightness. Without key colours all of them are grey. */
export function tonalPalettes(settings: Readonly<ThemeSettingValues>, brightness: Brightness): TonalPalettes {
  // Dark themes take the light colours as keys too, unless the custom scheme is chosen and the
  // owner wants its dark colours for this.
  const ownDarkKeys = brightness === 'dark' && settings.schemeIndex === CUSTOM_SCHEME && settings.useDarkColorsForSeed;
  const keys = usedSchemeColors(settings, ownDarkKeys ? 'dark' : 'light', brightness);
  // `usedSchemeColors` fills in each missing colour, so a key that is switched off must be passed
  // as undefined to make its palette fall back on the primary key.
  return tonalPalettesFromKeys(
    {
      primary: keys.primary,
      secondary: settings.useSecondary ? keys.secondary : undefined,
      tertiary: settings.useTertiary ? keys.tertiary : undefined,
      neutral: themeInput(settings, brightness).surfaceTint ?? undefined,
    },
    settings.useKeyColors ? chromaOfPreset(settings.usedToneSetup) : colorless,
  );
}

/** The tone of each colour role in a scheme that is generated from key colours. */
export function schemeTones(settings: Readonly<ThemeSettingValues>, brightness: Brightness): RoleTones {
  const input = themeInput(settings, brightness);
  return withBlackAndWhite(tonesOfPreset(input.usedToneSetup, brightness), input.onMainsUseBW, input.onSurfacesUseBW);
}

/**
 * Text roles share the palette of the colour they lie on, so their contrast comes from the tones
 * alone. A new role doesn't compile until it has a palette here.
 */
export const paletteOfRole: Record<SchemeColorRole, PaletteName> = {
  primary: 'primary',
  onPrimary: 'primary',
  primaryContainer: 'primary',
  onPrimaryContainer: 'primary',
  secondary: 'secondary',
  onSecondary: 'secondary',
  secondaryContainer: 'secondary',
  onSecondaryContainer: 'secondary',
  tertiary: 'tertiary',
  onTertiary: 'tertiary',
  tertiaryContainer: 'tertiary',
  onTertiaryContainer: 'tertiary',
  error: 'error',
  onError: 'error',
  errorContainer: 'error',
  onErrorContainer: 'error',
  background: 'neutral',
  onBackground: 'neutral',
  surface: 'neutral',
  onSurface: 'neutral',
  surfaceVariant: 'neutralVariant',
  onSurfaceVariant: 'neutralVariant',
  outline: 'neutralVariant',
  outlineVariant: 'neutralVariant',
  shadow: 'neutral',
  scrim: 'neutral',
  inverseSurface: 'neutral',
  onInverseSurface: 'neutral',
  inversePrimary: 'primary',
  surfaceTint: 'primary',
};
