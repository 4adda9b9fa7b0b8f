import type { CSSProperties } from 'react';
import { propertyName } from './customProperties';
import type { TextStyleName } from './Theme';

/**
 * One of the theme's text styles, for any element: `<h2 style={textStyle('titleMedium')}>`. Text on the primary colour has
 * colours of its own.
 */
export function textStyle(name: TextStyleName, isOnPrimary = false): CSSProperties {
  const property = propertyName(name);
  const colored = isOnPrimary ? propertyName('primary', name) : property;
  return { font: `var(${property})`, letterSpacing: `var(${property}-spacing)`, color: `var(${colored}-color)` };
}
