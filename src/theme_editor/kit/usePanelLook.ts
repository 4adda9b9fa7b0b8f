import { computed } from 'mobx';
import { blendOver, withOpacity } from '../../toolkit/theme/color';
import type { Theme } from '../../toolkit/theme/Theme';
import { useThemeSource } from '../../toolkit/theme/ThemeScope';
import { useLook } from '../../toolkit/theme/useLook';
import { colorsAreClose } from './colorsAreClose';

function needsOutline({ brightness, colors, themeColors }: Theme, isTinted: boolean): boolean {
  const { card, scaffoldBackground } = themeColors;
  const isLight = brightness === 'light';
  const tinted = blendOver(withOpacity(colors.surfaceTint, (isLight ? 10 : 16) / 255), card);
  return (isTinted ? [card, tinted] : [card]).some((color) => colorsAreClose(color, scaffoldBackground, isLight));
}

/** For observers: what the style sheet of panels must know of the theme. A card gets an outline where it can't be seen without. */
export function usePanelLook(isTinted: boolean) {
  const theme = useThemeSource();
  // Follows the answer, not each step of a dragged setting.
  const isOutlined = computed(() => needsOutline(theme.get(), isTinted)).get();
  return { 'data-brightness': useLook().brightness, 'data-outlined': isOutlined || undefined };
}
