import type { CSSProperties } from 'react';
import { textStyleForFamily } from '../../../catalogues/fonts/textStyleForFamily';
import type { TextStyleSettings } from '../../../model/textStyles';
import { cssColor } from '../../../toolkit/theme/color';
import { unlessDark } from './unlessDark';

/** How a text stands that has a style of its own. In a dark theme it is white, whatever its colour. */
export const textStyleFromSettings = (settings: TextStyleSettings): CSSProperties => ({
  ...textStyleForFamily(settings.fontFamily),
  color: unlessDark(settings.color, 'white'),
  fontSize: settings.fontSize,
  fontWeight: settings.fontWeight,
  fontStyle: settings.fontStyle,
  lineHeight: 'normal',
  letterSpacing: settings.letterSpacing,
  wordSpacing: settings.wordSpacing,
  backgroundColor: cssColor(settings.backgroundColor),
});
