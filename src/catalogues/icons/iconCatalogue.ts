/*
 * Ties each icon family to its stored prefix and to functions that import its list of names and
 * its style sheet when called. To resolve a stored name, the lookup asks the families in order
 * which of them has it and takes the glyph from that one. Observers of a lookup are served by the
 * family objects themselves, so this module keeps no state beyond the list.
 */
import type { Glyph } from './glyph';
import { IconFamily } from './IconFamily';
import { iconFamilies } from './iconFamilies';
import { readSizedIconNames } from './iconNames';

/** The icon families that a design may use, in the order of the icon picker. */
export const iconCatalogue = [
  new IconFamily({
    prefix: iconFamilies.material,
    title: 'Material Icons',
    examples: ['search', 'settings', 'shopping_cart', 'star'],
    names: () => import('./names/material.txt?raw'),
    fonts: () => import('../../../assets/icons/material.css'),
  }),
  new IconFamily({
    prefix: iconFamilies.cupertino,
    title: 'Cupertino Icons',
    examples: ['search', 'settings', 'shopping_cart', 'heart'],
    names: () => import('./names/cupertino.txt?raw'),
    fonts: () => import('../../../assets/icons/cupertino.css'),
  }),
  new IconFamily({
    prefix: iconFamilies.fontAwesome,
    title: 'Font Awesome',
    examples: ['search', 'shoppingBag', 'shoppingCart', 'star'],
    names: () => import('./names/fontAwesome.txt?raw'),
    fonts: () => import('../../../assets/icons/fontAwesome.css'),
    wordSeparator: '',
  }),
  new IconFamily({
    prefix: iconFamilies.remix,
    title: 'Remix Icons',
    examples: ['search_line', 'settings_line', 'shopping_cart_line', 'star_line'],
    names: () => import('./names/remix.txt?raw'),
    fonts: () => import('../../../assets/icons/remix.css'),
    wordSeparator: '',
  }),
  new IconFamily({
    prefix: iconFamilies.fluent,
    title: 'FluentUI Icons',
    examples: ['search_24_regular', 'settings_24_regular', 'shopping_bag_24_regular', 'star_24_regular'],
    // A line such as `arrow_import 20< 24<` stands for several icons, so this family replaces the
    // reader: that line gives sizes 20 and 24 in both styles, four names in all.
    names: () => import('./names/fluent.txt?raw'),
    fonts: () => import('../../../assets/icons/fluent.css'),
    readNames: readSizedIconNames,
  }),
];

/**
 * The glyph for a stored icon name; undefined for unknown names and until the family's list has loaded. Observers then
 * redraw.
 */
export function iconFromName(name: string): Glyph | undefined {
  // Both steps are optional, so a name that no family has gives undefined instead of an error.
  return iconCatalogue.find((family) => family.has(name))?.find(name)?.glyph;
}
