import type { CSSProperties } from 'react';
import type { SchemeColors } from '../../theming/schemeColors';
import { cssColor } from '../../toolkit/theme/color';
import { propertyName } from '../../toolkit/theme/customProperties';
import './SchemeSwatch.css';

export interface SchemeSwatchProps {
  /** Without them it shows those of the theme around. */
  colors?: SchemeColors;
  isCurrent?: boolean;
  style?: CSSProperties;
}

/** The main colours of a scheme as two by two cells. */
export const SchemeSwatch = ({ colors, isCurrent, style }: SchemeSwatchProps) => (
  <span
    className="scheme-swatch"
    data-current={isCurrent || undefined}
    style={colors ? { ...ownRoles(colors), ...style } : style}
  />
);

/** One gradient draws all cells from the theme's roles, so a scheme only has to bring its own. */
function ownRoles({ primary, primaryContainer = primary, secondary, tertiary = secondary }: SchemeColors) {
  const roles = { primary, primaryContainer, secondary, tertiary };
  return Object.fromEntries(Object.entries(roles).map(([role, color]) => [propertyName(role), cssColor(color)]));
}
