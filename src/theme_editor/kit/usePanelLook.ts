import type { CSSProperties } from 'react';
import { blendOver, withOpacity } from '../../toolkit/theme/color';
import type { Theme } from '../../toolkit/theme/Theme';
import { useFromTheme } from '../../toolkit/theme/useFromTheme';
import { useLook } from '../../toolkit/theme/useLook';
import { colorsAreClose } from './colorsAreClose';
import './panelTints.css';

const tintOpacity = { light: 10 / 255, dark: 16 / 255 };

function needsOutline({ brightness, colors, themeColors }: Theme, isTinted: boolean): boolean {
  const { card, scaffoldBackground } = themeColors;
  const tinted = blendOver(withOpacity(colors.surfaceTint, tintOpacity[brightness]), card);
  return (isTinted ? [card, tinted] : [card]).some((color) => colorsAreClose(color, scaffoldBackground, brightness));
}

/**
 * For observers: attributes that panels need for their style sheet. A panel gets an outline if its colour is too close
 * to that of the page.
 */
export function usePanelLook(isTinted: boolean) {
  const { brightness } = useLook();
  const isOutlined = useFromTheme((theme) => needsOutline(theme, isTinted));
  return {
    'data-brightness': brightness,
    'data-outlined': isOutlined || undefined,
    style: { '--panel-tint-opacity': tintOpacity[brightness] } as CSSProperties,
  };
}
