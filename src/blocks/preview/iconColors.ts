import type { Color } from '../../model/color';
import type { IconStyle } from '../../model/menuItem';
import type { SchemeColorRole } from '../../toolkit/theme/colorRoles';
import type { Theme } from '../../toolkit/theme/Theme';

type Roles = readonly [icon: SchemeColorRole, card?: SchemeColorRole];

/** The colour roles of an icon and of the card behind it, for the icon styles that follow the theme. */
const themed = new Map<string | null, Roles>([
  ['primary', ['primary']],
  ['secondary', ['secondary']],
  ['error', ['error']],
  ['onPrimary', ['onPrimary', 'primary']],
  ['onSecondary', ['onSecondary', 'secondary']],
  ['onSurface', ['onSurface', 'surface']],
  ['onBackground', ['onBackground', 'background']],
]);

export const rolesOfIcon = ({ style }: IconStyle) => themed.get(style);

/** The colours in which an icon and the card behind it are drawn. The stored ones may come from an earlier theme. */
export function drawnColors(icon: IconStyle, { colors }: Theme): { color: Color; backgroundColor: Color } {
  const [color, card] = rolesOfIcon(icon) ?? [];
  if (!color) return { color: icon.color, backgroundColor: icon.backgroundColor };
  return { color: colors[color], backgroundColor: card ? colors[card] : 0 };
}
