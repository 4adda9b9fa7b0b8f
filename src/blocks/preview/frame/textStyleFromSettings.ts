import type { CSSProperties } from 'react';
import { textStyleForFamily } from '../../../catalogues/fonts/textStyleForFamily';
import type { LegacyTextStyle, TextStyleSettings } from '../../../model/textStyles';
import { cssColor } from '../../../toolkit/theme/color';
import { unlessDark } from './unlessDark';

/** The letters of a stored style, without its colours. What it leaves open comes from the text around. */
export const lettersOf = (style: TextStyleSettings | LegacyTextStyle): CSSProperties => ({
  ...textStyleForFamily(style.fontFamily),
  fontSize: style.fontSize ?? undefined,
  fontWeight: style.fontWeight ?? undefined,
  fontStyle: style.fontStyle ?? undefined,
  letterSpacing: style.letterSpacing ?? undefined,
  wordSpacing: style.wordSpacing ?? undefined,
});

/** How a text stands that has a style of its own. In a dark theme it is white, whatever its colour. */
export const textStyleFromSettings = (settings: TextStyleSettings): CSSProperties => ({
  ...lettersOf(settings),
  color: unlessDark(settings.color, 'white'),
  lineHeight: 'normal',
  backgroundColor: cssColor(settings.backgroundColor),
});
