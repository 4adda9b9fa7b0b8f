import { type Argb, contrastOn, cssColor, inkOn, READABLE } from '../../toolkit/theme/color';
import { propertyName } from '../../toolkit/theme/customProperties';
import type { Theme } from '../../toolkit/theme/Theme';
import { type ColorName, colorIn } from './colorTables';

/**
 * For a name that is printed on an opaque colour of the theme: the colour that the theme has for it, where that can be
 * read, else black or white. The theme's is told by its CSS property, so that nothing is drawn anew while it changes.
 */
export function printOn(ground: Argb, theme: Theme, name?: ColorName): string {
  const isReadable = name && contrastOn(ground, colorIn(theme, name)) >= READABLE;
  return isReadable ? `var(${propertyName(name)})` : cssColor(inkOn(ground));
}
