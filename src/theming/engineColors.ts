import { type Argb, blendOver, contrastOf, opacityOf, withOpacity } from '../toolkit/theme/color';
import type { SchemeColorRole } from '../toolkit/theme/colorRoles';
import type { PaletteColor } from '../toolkit/theme/componentValues';
import type { ColorScheme } from './colorScheme';
import { contrastingRole } from './contrastingRole';

/**
 * Colours that have no name in a theme. A `deep` colour stands out from its role: it is darker in light themes and lighter
 * in dark ones. A `mark` lies on its role, as a switch's thumb does, and is white if white is visible there.
 */
type EngineColor =
  | `deep-${SchemeColorRole}`
  | `mark-${SchemeColorRole}`
  | 'tintedInk'
  | 'tintedPaper'
  | 'materialSurface'
  | 'schemeAppBar'
  | 'onSchemeAppBar'
  | 'midPrimary'
  | 'systemBar';

/** A colour in the tables of components, with a name from the toolkit or from the engine. */
export type ComponentColor = PaletteColor | EngineColor | `${EngineColor}/${number}`;

/** Mixes a share of another colour into a colour, and keeps its opacity. */
export const mixed = (color: Argb, tint: Argb, share: number) =>
  withOpacity(blendOver(withOpacity(tint, share), withOpacity(color, 1)), opacityOf(color));

const BLACK = 0xff111111;
const WHITE = 0xffffffff;
const STANDS_OUT = 2.4;

type Maker = (scheme: ColorScheme, light: boolean) => Argb;
const makers: Record<Exclude<EngineColor, `${string}-${string}`>, Maker> = {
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
