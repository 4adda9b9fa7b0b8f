import type { CSSProperties } from 'react';
import type { LegacyTextStyle } from '../../../model/textStyles';
import { lettersOf } from '../frame/textStyleFromSettings';
import { unlessDark } from '../frame/unlessDark';

/** How a child's text stands. What its style leaves open comes from the text around. */
export const styleOfText = (style: LegacyTextStyle | null): CSSProperties =>
  style
    ? { ...lettersOf(style), color: style.color === null ? undefined : unlessDark(style.color, 'currentcolor') }
    : {};
