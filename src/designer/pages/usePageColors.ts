import type { Color } from '../../model/color';
import type { AppPage } from '../../model/pages';
import { cssColor } from '../../toolkit/theme/color';
import { useLook } from '../../toolkit/theme/useLook';

const css = (color: Color | null) => (color === null ? undefined : cssColor(color));

/** For observers: the page's own colours in the brightness around it. Where it has none, the theme's count. */
export function usePageColors({ lightThemeData, darkThemeData, backgroundImage, backgroundVideo }: AppPage) {
  const colors = useLook().brightness === 'light' ? lightThemeData : darkThemeData;
  const isCovered = Boolean(backgroundImage || backgroundVideo);
  return {
    background: css(colors.backgroundColor),
    bar: isCovered ? 'transparent' : css(colors.appBarBackgroundColor),
    barIcons: css(colors.appBarIconColor),
    button: css(colors.floatingActionBackgroundColor),
    buttonIcon: css(colors.floatingActionIconColor),
  };
}
