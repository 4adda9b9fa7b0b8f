import type { TextStyleSettings } from '../model/textStyles';
import type { TextStyle } from '../toolkit/theme/Theme';

/** What a stored text style begins with, so that it looks as the text did before. */
export const styleFromTheme = ({ color, fontSize, fontWeight, letterSpacing }: TextStyle) => ({
  color,
  fontSize,
  fontWeight: fontWeight as TextStyleSettings['fontWeight'],
  fontStyle: 'normal' as const,
  letterSpacing,
  wordSpacing: 0,
});
