import type { CSSProperties } from 'react';
import type { SchemeColors } from '../../theming/schemeColors';
import { cssColor } from '../../toolkit/theme/color';
import './SchemeSwatch.css';

export interface SchemeSwatchProps {
  /** Without them it shows those of the theme around. */
  colors?: SchemeColors;
  isCurrent?: boolean;
  style?: CSSProperties;
}

/** The main colours of a scheme as two by two cells. */
export const SchemeSwatch = ({ colors, isCurrent, style }: SchemeSwatchProps) => (
  <span
    className="scheme-swatch"
    data-current={isCurrent || undefined}
    style={{ background: colors && cellsOf(colors), ...style }}
  />
);

/** Clockwise from the upper right. As custom properties the colours would cost a strip of schemes twice as much. */
function cellsOf({ primary, primaryContainer = primary, secondary, tertiary = secondary }: SchemeColors): string {
  const [one, two, three, four] = [primaryContainer, tertiary, secondary, primary].map((color) => cssColor(color));
  return `conic-gradient(${one} 25%, ${two} 0 50%, ${three} 0 75%, ${four} 0)`;
}
