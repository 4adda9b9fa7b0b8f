import { type Argb, contrastOn, cssColor, inkOn, READABLE } from '../../toolkit/theme/color';
import { propertyName } from '../../toolkit/theme/customProperties';
import type { Theme } from '../../toolkit/theme/Theme';
import { type ColorName, colorIn } from './colorTables';

/**
 * The CSS colour for text on an opaque colour of the theme: the named one if it can be read there, else black or white.
 * The named one is a CSS property, so that nothing re-renders when it changes.
 */
export function textColorOn(background: Argb, theme: Theme, name?: ColorName): string {
  const isReadable = name && contrastOn(background, colorIn(theme, name)) >= READABLE;
  return isReadable ? `var(${propertyName(name)})` : cssColor(inkOn(background));
}
