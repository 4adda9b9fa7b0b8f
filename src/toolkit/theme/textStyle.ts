import type { CSSProperties } from 'react';
import { propertyName } from './customProperties';
import type { TextStyleName } from './Theme';

/** One of the theme's text styles, for any element: `<h2 style={textStyle('titleMedium')}>`. */
export function textStyle(name: TextStyleName): CSSProperties {
  const property = propertyName(name);
  return { font: `var(${property})`, letterSpacing: `var(${property}-spacing)`, color: `var(${property}-color)` };
}
