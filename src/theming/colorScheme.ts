import { type Argb, contrastOf } from '../toolkit/theme/color';
import { type SchemeColorRole, schemeColorRoles } from '../toolkit/theme/colorRoles';
import type { Brightness } from '../toolkit/theme/Theme';
import { contrastingRole, mainRoles } from './contrastingRole';
import {
  paletteOfRole,
  schemeTones,
  type TonalPalettes,
  tonalPalettes,
  tonalPalettesFromKeys,
  usedSchemeColors,
} from './palettes';
import { errorContainerOf, material3Error, type SchemeColors } from './schemeColors';
import type { ThemeSettingValues } from './settings';
import { blend, nearerToPlain, surfaceBlendFactors } from './surfaceBlends';
import { type ThemeInput, themeInput } from './ThemeInput';
import { chromaOfPreset, type RoleTones, tonesOfPreset } from './tonePresets';

type Roles = Record<SchemeColorRole, Argb>;

export interface ColorScheme {
  colors: Roles;
  scaffoldBackground: Argb;
  dialogBackground: Argb;
  appBarColor: Argb;
  onAppBarColor: Argb;
}

/** Settings that keep a main colour as the scheme defines it, while key colours generate the others. */
export const keepSettings = {
  primary: 'keepPrimary',
  primaryContainer: 'keepPrimaryContainer',
  secondary: 'keepSecondary',
  secondaryContainer: 'keepSecondaryContainer',
  tertiary: 'keepTertiary',
  tertiaryContainer: 'keepTertiaryContainer',
} as const;
export type DefinedRole = keyof typeof keepSettings;
export const definedRoles = Object.keys(keepSettings) as DefinedRole[];
export const isDefinedRole = (role: string): role is DefinedRole => role in keepSettings;

const plainSurface = { light: 0xffffffff, dark: 0xff121212 };
/** Calmer than the tone in seeded schemes, because this colour fills whole bars and text fields. */
const surfaceVariantTone = { light: 92, dark: 24 };
const MATERIAL_3 = 1;
const READABLE = 4.5;
/** Text needs more tint than a surface before the tint is visible. */
const INK_STRENGTH = 3;
const OPAQUE = 255;

const blackOrWhiteOn = (color: Argb): Argb =>
  contrastOf(color, 0xff000000) > contrastOf(color, 0xffffffff) ? 0xff000000 : 0xffffffff;

/** Black or white text, whichever contrasts more with the colour, with as much tint as stays readable. */
function inkOn(color: Argb, tint = color, blendLevel = 0): Argb {
  const plain = blackOrWhiteOn(color);
  for (let level = Math.min(blendLevel * INK_STRENGTH, OPAQUE); level > 0; level -= 5) {
    const tinted = blend(plain, tint, level);
    if (contrastOf(color, tinted) >= READABLE) return tinted;
  }
  return plain;
}

const colorsFromTones = (palettes: TonalPalettes, tones: RoleTones): Roles =>
  Object.fromEntries(schemeColorRoles.map((role) => [role, palettes[paletteOfRole[role]](tones[role])])) as Roles;

/** Restores the scheme's own colours for the roles that the owner wants to keep. */
function keepColors(input: ThemeInput, defined: Required<SchemeColors>, colors: Roles): void {
  for (const role of definedRoles) {
    if (!input[keepSettings[role]]) continue;
    colors[role] = defined[role];
    colors[contrastingRole[role]] = inkOn(colors[role]);
  }
}

/** The colours of a scheme without key colours. The greys on its surfaces follow from the surface tint. */
function definedColors(input: ThemeInput, defined: Required<SchemeColors>, tint: Argb): Roles {
  const { brightness } = input;
  const hinted = input.useThemingEngine && input.useSubThemes;
  const containerLevel = hinted ? input.blendOnLevel : 0;
  const mainLevel = input.blendOnColors ? containerLevel : 0;
  const greys = tonalPalettesFromKeys({ primary: tint }, chromaOfPreset(MATERIAL_3));
  const error = input.useM3ErrorColors ? material3Error[brightness] : defined.error;
  const surface = plainSurface[brightness];
  const colors: Roles = {
    ...colorsFromTones(greys, {
      ...tonesOfPreset(MATERIAL_3, brightness),
      surfaceVariant: surfaceVariantTone[brightness],
    }),
    ...Object.fromEntries(definedRoles.map((role) => [role, defined[role]])),
    error,
    errorContainer: errorContainerOf(error, brightness),
    background: surface,
    surface,
    onBackground: inkOn(surface, tint, containerLevel),
    onSurface: inkOn(surface, tint, containerLevel),
  };
  for (const role of mainRoles) {
    colors[contrastingRole[role]] = inkOn(colors[role], colors[role], mainLevel);
    colors[contrastingRole[`${role}Container`]] = inkOn(colors[`${role}Container`], colors[role], containerLevel);
  }
  return colors;
}

/** The colours of a theme for one brightness, without those of single components. */
export function colorScheme(settings: Readonly<ThemeSettingValues>, brightness: Brightness): ColorScheme {
  const input = themeInput(settings, brightness);
  const defined = usedSchemeColors(settings, brightness);
  const colors = input.useKeyColors
    ? colorsFromTones(tonalPalettes(settings, brightness), schemeTones(settings, brightness))
    : definedColors(input, defined, input.surfaceTint ?? defined.primary);
  if (input.useKeyColors) keepColors(input, defined, colors);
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
