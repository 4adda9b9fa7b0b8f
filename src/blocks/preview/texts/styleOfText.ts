import type { CSSProperties } from 'react';
import type { LegacyTextStyle } from '../../../model/textStyles';
import { lightOnlyColor } from '../frame/lightOnlyColor';
import { fontPropertiesOf } from '../frame/textStyleFromSettings';

/** The CSS for a child's text style. Fields that aren't set are inherited. */
export const styleOfText = (style: LegacyTextStyle | null): CSSProperties =>
  style
    ? {
        ...fontPropertiesOf(style),
        color: style.color === null ? undefined : lightOnlyColor(style.color, 'currentcolor'),
      }
    : {};
