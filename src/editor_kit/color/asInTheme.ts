import type { Color } from '../../model/color';
import type { Theme } from '../../toolkit/theme/Theme';

/** For a colour that follows the theme while it is null: shows the theme's colour, and offers "Unset". */
export const asInTheme = <Edited>(inTheme: (theme: Theme, record: Edited) => Color) =>
  ({ inTheme, unset: { to: null } }) as const;
