import type { Color } from '../../model/color';
import type { Theme } from '../../toolkit/theme/Theme';

/** For the rows of colours that a part of the app can have for itself. Without one it has the theme's. */
export const asInTheme = <Edited>(inTheme: (theme: Theme, record: Edited) => Color) =>
  ({ inTheme, unset: { to: null } }) as const;
