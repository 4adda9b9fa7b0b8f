import type { CSSProperties } from 'react';
import { textStyleForFamily } from '../../../catalogues/fonts/textStyleForFamily';
import type { LegacyTextStyle, TextStyleSettings } from '../../../model/textStyles';
import { cssColor } from '../../../toolkit/theme/color';
import { lightOnlyColor } from './lightOnlyColor';

/** The CSS of a stored text style without its colours. Fields that aren't set are inherited. */
export const fontPropertiesOf = (style: TextStyleSettings | LegacyTextStyle): CSSProperties => ({
  ...textStyleForFamily(style.fontFamily),
  fontSize: style.fontSize ?? undefined,
  fontWeight: style.fontWeight ?? undefined,
  fontStyle: style.fontStyle ?? undefined,
  letterSpacing: style.letterSpacing ?? undefined,
  wordSpacing: style.wordSpacing ?? undefined,
});

/** The CSS of a stored text style. In the dark theme, the text is always white. */
export const textStyleFromSettings = (settings: TextStyleSettings): CSSProperties => ({
  ...fontPropertiesOf(settings),
  color: lightOnlyColor(settings.color, 'white'),
  lineHeight: 'normal',
  backgroundColor: cssColor(settings.backgroundColor),
});
