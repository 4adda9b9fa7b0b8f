import type { AppPage } from '../../model/pages';
import { cssColor } from '../../toolkit/theme/color';
import { useLook } from '../../toolkit/theme/useLook';

/** For observers: the colours of a page in the current light or dark theme. Undefined colours are left to the theme. */
export function usePageColors({ lightThemeData, darkThemeData, backgroundImage, backgroundVideo }: AppPage) {
  const colors = useLook().brightness === 'light' ? lightThemeData : darkThemeData;
  const isCovered = Boolean(backgroundImage || backgroundVideo);
  return {
    background: cssColor(colors.backgroundColor),
    bar: isCovered ? 'transparent' : cssColor(colors.appBarBackgroundColor),
    barIcons: cssColor(colors.appBarIconColor),
    button: cssColor(colors.floatingActionBackgroundColor),
    buttonIcon: cssColor(colors.floatingActionIconColor),
  };
}
