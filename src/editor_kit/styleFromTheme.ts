import type { TextStyleSettings } from '../model/textStyles';
import type { TextStyle } from '../toolkit/theme/Theme';

/** The first values of a new text style, which keep the text as it looked in the theme's style. */
export const styleFromTheme = ({ color, fontSize, fontWeight, letterSpacing }: TextStyle) => ({
  color,
  fontSize,
  fontWeight: fontWeight as TextStyleSettings['fontWeight'],
  fontStyle: 'normal' as const,
  letterSpacing,
  wordSpacing: 0,
});
