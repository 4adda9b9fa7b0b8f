import type { CSSProperties } from 'react';
import type { LegacyTextStyle } from '../../../model/textStyles';
import { lettersOf } from '../frame/textStyleFromSettings';
import { unlessDark } from '../frame/unlessDark';

/** The CSS for a child's text style. Fields that aren't set are inherited. */
export const styleOfText = (style: LegacyTextStyle | null): CSSProperties =>
  style
    ? { ...lettersOf(style), color: style.color === null ? undefined : unlessDark(style.color, 'currentcolor') }
    : {};
