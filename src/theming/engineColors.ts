import { type Argb, blendOver, contrastOf, opacityOf, withOpacity } from '../toolkit/theme/color';
import type { SchemeColorRole } from '../toolkit/theme/colorRoles';
import type { PaletteColor } from '../toolkit/theme/componentValues';
import type { ColorScheme } from './colorScheme';
import { contrastingRole } from './contrastingRole';

/**
 * Colours that a theme has no name for. `accent` is the primary colour where it is text: moved so far that it can be
 * read on the page. A `deep` colour stands out from its role: darker in the light, lighter in the dark.
 * A `mark` is drawn on its role, as the thumb of a switch is: white wherever that stands out.
 */
type EngineColor =
  | `deep-${SchemeColorRole}`
  | `mark-${SchemeColorRole}`
  | 'accent'
  | 'tintedInk'
  | 'tintedPaper'
  | 'materialSurface'
  | 'schemeAppBar'
  | 'onSchemeAppBar'
  | 'midPrimary'
  | 'systemBar';

/** A colour as the toolkit's table writes it, or one of the engine's. */
export type ComponentColor = PaletteColor | EngineColor | `${EngineColor}/${number}`;

/** The colour with a share of another in it, as translucent as it was. */
export const mixed = (color: Argb, tint: Argb, share: number) =>
  withOpacity(blendOver(withOpacity(tint, share), withOpacity(color, 1)), opacityOf(color));

const BLACK = 0xff111111;
const WHITE = 0xffffffff;
const STANDS_OUT = 2.4;
const LEGIBLE = 4.5;

function accentOf({ primary, surfaceVariant, onSurface }: ColorScheme['colors']): Argb {
  let accent = primary;
  // Bars have the surface variant's colour, and text is harder to read on them than on the page.
  for (let share = 0.1; share < 1 && contrastOf(accent, surfaceVariant) < LEGIBLE; share += 0.1) {
    accent = mixed(primary, onSurface, share);
  }
  return accent;
}

type Maker = (scheme: ColorScheme, light: boolean) => Argb;
const makers: Record<Exclude<EngineColor, `${string}-${string}`>, Maker> = {
  accent: ({ colors }) => accentOf(colors),
  tintedInk: ({ colors }, light) => mixed(light ? BLACK : WHITE, colors.primary, 0.08),
  tintedPaper: ({ colors }, light) => mixed(light ? WHITE : BLACK, colors.primary, 0.04),
  materialSurface: (_, light) => (light ? WHITE : 0xff121212),
  systemBar: (_, light) => (light ? WHITE : 0xff000000),
  schemeAppBar: ({ appBarColor }) => appBarColor,
  onSchemeAppBar: ({ onAppBarColor }) => onAppBarColor,
  midPrimary: ({ colors }) => mixed(colors.primary, 0xff808080, 0.5),
};

export function engineColor(name: string, scheme: ColorScheme, light: boolean): Argb {
  const [kind, role] = name.split('-') as ['deep' | 'mark', SchemeColorRole?];
  if (!role) return makers[name as keyof typeof makers](scheme, light);
  const color = scheme.colors[role];
  if (kind === 'deep') return mixed(color, light ? BLACK : WHITE, light ? 0.45 : 0.6);
  return contrastOf(color, WHITE) > STANDS_OUT ? WHITE : scheme.colors[contrastingRole[role]];
}
