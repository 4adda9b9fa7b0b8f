import type { TextStyleSettings } from '../model/textStyles';
import type { TextStyle } from '../toolkit/theme/Theme';

/** A new text style starts with the theme's values, so that the text looks as before. */
export const styleFromTheme = ({ color, fontSize, fontWeight, letterSpacing }: TextStyle) => ({
  color,
  fontSize,
  fontWeight: fontWeight as TextStyleSettings['fontWeight'],
  fontStyle: 'normal' as const,
  letterSpacing,
  wordSpacing: 0,
});
