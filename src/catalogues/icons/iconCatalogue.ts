import type { Glyph } from './glyph';
import { IconFamily } from './IconFamily';
import { iconFamilies } from './iconFamilies';
import { readSizedIconNames } from './iconNames';

/** The families whose icons a design may show, in the order in which a picker offers them. */
export const iconCatalogue = [
  new IconFamily({
    prefix: iconFamilies.material,
    title: 'Material Icons',
    names: () => import('./names/material.txt?raw'),
    fonts: () => import('../../../assets/icons/material.css'),
  }),
  new IconFamily({
    prefix: iconFamilies.cupertino,
    title: 'Cupertino Icons',
    names: () => import('./names/cupertino.txt?raw'),
    fonts: () => import('../../../assets/icons/cupertino.css'),
  }),
  new IconFamily({
    prefix: iconFamilies.fontAwesome,
    title: 'Font Awesome',
    names: () => import('./names/fontAwesome.txt?raw'),
    fonts: () => import('../../../assets/icons/fontAwesome.css'),
    wordSeparator: '',
  }),
  new IconFamily({
    prefix: iconFamilies.remix,
    title: 'Remix Icons',
    names: () => import('./names/remix.txt?raw'),
    fonts: () => import('../../../assets/icons/remix.css'),
    wordSeparator: '',
  }),
  new IconFamily({
    prefix: iconFamilies.fluent,
    title: 'FluentUI Icons',
    names: () => import('./names/fluent.txt?raw'),
    fonts: () => import('../../../assets/icons/fluent.css'),
    readNames: readSizedIconNames,
  }),
];

/**
 * The picture of a stored icon name, or nothing where no icon has this name. Also nothing while the family's list is on
 * its way: a view that is an observer then redraws by itself.
 */
export function iconFromName(name: string): Glyph | undefined {
  return iconCatalogue.find((family) => family.has(name))?.find(name)?.glyph;
}
