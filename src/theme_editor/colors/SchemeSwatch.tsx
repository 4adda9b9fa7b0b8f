import type { CSSProperties } from 'react';
import type { SchemeColors } from '../../theming/schemeColors';
import { cssColor } from '../../toolkit/theme/color';
import './SchemeSwatch.css';

export interface SchemeSwatchProps {
  /** By default the swatch shows the colours of the theme around it. */
  colors?: SchemeColors;
  isCurrent?: boolean;
  style?: CSSProperties;
}

/** Shows the main colours of a scheme in two by two cells. */
export const SchemeSwatch = ({ colors, isCurrent, style }: SchemeSwatchProps) => (
  <span
    className="scheme-swatch"
    data-current={isCurrent || undefined}
    style={{ background: colors && cellsOf(colors), ...style }}
  />
);

/**
 * Paints the four cells clockwise from the upper right. With a CSS property for each colour, a strip of schemes would
 * take twice as long to draw.
 */
function cellsOf({ primary, primaryContainer = primary, secondary, tertiary = secondary }: SchemeColors): string {
  const [one, two, three, four] = [primaryContainer, tertiary, secondary, primary].map((color) => cssColor(color));
  return `conic-gradient(${one} 25%, ${two} 0 50%, ${three} 0 75%, ${four} 0)`;
}
