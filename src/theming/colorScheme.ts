import { type Argb, contrastOf } from '../toolkit/theme/color';
import { type SchemeColorRole, schemeColorRoles } from '../toolkit/theme/colorRoles';
import type { Brightness } from '../toolkit/theme/Theme';
import { contrastingRole } from './contrastingRole';
import { paletteOfRole, type TonalPalettes, tonalPalettes, tonalPalettesFromKeys } from './palettes';
import { effectiveSchemeColors, errorContainerOf, type SchemeColors } from './schemeColors';
import { schemeColorsAt } from './schemes';
import type { ThemeSettingValues } from './settings';
import { blend, nearerToPlain, surfaceBlendFactors } from './surfaceBlends';
import { type ThemeInput, themeInput } from './ThemeInput';
import { chromaOfPreset, type RoleTones, tonesOfPreset, withBlackAndWhite } from './tonePresets';

type Roles = Record<SchemeColorRole, Argb>;

export interface ColorScheme {
  colors: Roles;
  scaffoldBackground: Argb;
  dialogBackground: Argb;
  appBarColor: Argb;
  onAppBarColor: Argb;
}

const mains = [
  ['primary', 'keepPrimary'],
  ['primaryContainer', 'keepPrimaryContainer'],
  ['secondary', 'keepSecondary'],
  ['secondaryContainer', 'keepSecondaryContainer'],
  ['tertiary', 'keepTertiary'],
  ['tertiaryContainer', 'keepTertiaryContainer'],
] as const;

const material3Error = { light: 0xffba1a1a, dark: 0xffffb4ab };
const plainSurface = { light: 0xffffffff, dark: 0xff121212 };
const MATERIAL_3 = 1;
const READABLE = 4.5;

/** Black or white, whichever is read better on the color, with a hint of the color while that stays readable. */
function inkOn(color: Argb, blendLevel = 0): Argb {
  const plain = contrastOf(color, 0xff000000) > contrastOf(color, 0xffffffff) ? 0xff000000 : 0xffffffff;
  const hinted = blend(plain, color, blendLevel);
  return contrastOf(color, hinted) >= READABLE ? hinted : plain;
}

const colorsFromTones = (palettes: TonalPalettes, tones: RoleTones): Roles =>
  Object.fromEntries(schemeColorRoles.map((role) => [role, palettes[paletteOfRole[role]](tones[role])])) as Roles;

/** A scheme made from key colours, but for the colours that the owner keeps. */
function seededColors(input: ThemeInput, defined: SchemeColors, palettes: TonalPalettes): Roles {
  const tones = tonesOfPreset(input.usedToneSetup, input.brightness);
  const colors = colorsFromTones(palettes, withBlackAndWhite(tones, input.onMainsUseBW, input.onSurfacesUseBW));
  for (const [role, keep] of mains) {
    if (!input[keep]) continue;
    colors[role] = defined[role]!;
    colors[contrastingRole[role]] = inkOn(colors[role]);
  }
  return colors;
}

/** A scheme in its own colours, on surfaces whose greys are made from the surface tint. */
function definedColors(input: ThemeInput, defined: Required<SchemeColors>, tint: Argb): Roles {
  const { brightness } = input;
  const hinted = input.useThemingEngine && input.useSubThemes;
  const containerLevel = hinted ? input.blendOnLevel : 0;
  const mainLevel = input.blendOnColors ? containerLevel : 0;
  const greys = tonalPalettesFromKeys({ primary: tint }, chromaOfPreset(MATERIAL_3));
  const error = input.useM3ErrorColors ? material3Error[brightness] : defined.error;
  const surface = plainSurface[brightness];
  const colors: Roles = {
    ...colorsFromTones(greys, tonesOfPreset(MATERIAL_3, brightness)),
    ...Object.fromEntries(mains.map(([role]) => [role, defined[role]])),
    error,
    errorContainer: errorContainerOf(error, brightness),
    background: surface,
    surface,
    onBackground: blend(inkOn(surface), tint, containerLevel),
    onSurface: blend(inkOn(surface), tint, containerLevel),
  };
  for (const role of ['primary', 'secondary', 'tertiary', 'error'] as const) {
    colors[contrastingRole[role]] = inkOn(colors[role], mainLevel);
    colors[contrastingRole[`${role}Container`]] = inkOn(colors[`${role}Container`], containerLevel);
  }
  return colors;
}

/** The colours of a theme of one brightness, before any component has its say. */
export function colorScheme(settings: Readonly<ThemeSettingValues>, brightness: Brightness): ColorScheme {
  const input = themeInput(settings, brightness);
  const defined = effectiveSchemeColors(schemeColorsAt(input.schemeIndex, settings, brightness), brightness, {
    usedColors: input.usedColors,
    swapLegacy: input.swapLegacyColors && input.useMaterial3,
    swapMains: input.swapMains,
  });
  const colors = input.useKeyColors
    ? seededColors(input, defined, tonalPalettes(settings, brightness))
    : definedColors(input, defined, input.surfaceTint ?? defined.primary);
  colors.surfaceTint = input.surfaceTint ?? colors[input.useKeyColors ? 'surfaceTint' : 'primary'];
  return onTintedSurfaces(input, colors, defined.appBarColor);
}

function onTintedSurfaces(input: ThemeInput, colors: Roles, appBarColor: Argb): ColorScheme {
  const { blendLevel, brightness, plainScaffold } = input;
  const factors = surfaceBlendFactors[input.surfaceMode];
  const tinted = (color: Argb, factor: number, tint = colors.surfaceTint) => {
    const blended = blend(color, tint, blendLevel * factor);
    return plainScaffold ? nearerToPlain(blended, brightness) : blended;
  };
  const surface = tinted(colors.surface, factors.surface);
  const plain = brightness === 'light' ? 0xffffffff : 0xff000000;
  return {
    colors: {
      ...colors,
      surface,
      background: tinted(colors.background, factors.background),
      surfaceVariant: tinted(colors.surfaceVariant, factors.surface),
      inverseSurface: blend(colors.inverseSurface, colors.surfaceTint, blendLevel * factors.surface),
    },
    scaffoldBackground: plainScaffold ? plain : tinted(colors.background, factors.scaffold),
    dialogBackground: factors.tertiaryDialog
      ? tinted(colors.surface, factors.tertiaryDialog, colors.tertiaryContainer)
      : surface,
    appBarColor,
    onAppBarColor: inkOn(appBarColor),
  };
}
