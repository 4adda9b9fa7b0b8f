import type { Color } from '../../model/color';
import type { Theme } from '../../toolkit/theme/Theme';

/**
 * Settings of a colour row whose colour may be null to follow the theme. The row then shows the theme's colour; "Unset"
 * restores null.
 */
export const asInTheme = <Edited>(inTheme: (theme: Theme, record: Edited) => Color) =>
  ({ inTheme, unset: { to: null } }) as const;
