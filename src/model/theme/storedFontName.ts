import { fontFamilies } from '../../catalogues/fonts/fontFamilies';
import { themeSettings } from '../../theming/settings';
import { type Field, text } from '../fields';
import { toTitleCase } from '../toTitleCase';

const folded = (name: string) => name.replaceAll(' ', '').toLowerCase();
const families = new Map([...fontFamilies, themeSettings.fontFamily.default].map((name) => [folded(name), name]));

/** Designs hold a font's name split at its capitals: "A Bee Zee" for "ABeeZee". */
export const storedFontName: Field<string> = {
  read(stored) {
    const name = text(themeSettings.fontFamily.default).read(stored);
    return families.get(folded(name)) ?? name;
  },
  write: (family) => toTitleCase(family.replaceAll('_regular', '')),
};
