import type { CSSProperties } from 'react';
import type { SchemeColors } from '../../theming/schemeColors';
import { cssColor } from '../../toolkit/theme/color';
import './SchemeSwatch.css';

export interface SchemeSwatchProps {
  colors: SchemeColors;
  isCurrent?: boolean;
  style?: CSSProperties;
}

/** The main colours of a scheme as two by two cells. One element draws them all: a strip shows dozens of these. */
export function SchemeSwatch({ colors, isCurrent, style }: SchemeSwatchProps) {
  const { primary, primaryContainer = primary, secondary, tertiary = secondary } = colors;
  // Clockwise from the upper right.
  const [one, two, three, four] = [primaryContainer, tertiary, secondary, primary].map((color) => cssColor(color));
  const background = `conic-gradient(${one} 25%, ${two} 0 50%, ${three} 0 75%, ${four} 0)`;
  return <span className="scheme-swatch" data-current={isCurrent || undefined} style={{ ...style, background }} />;
}
