import { irregularlyCapitalizedFamilies } from '../../catalogues/fonts/irregularlyCapitalizedFamilies';
import { themeSettings } from '../../theming/settings';
import { type Field, text } from '../fields';
import { toTitleCase } from '../toTitleCase';

const noFamily = themeSettings.fontFamily.default;

const split = (family: string) => toTitleCase(family.replaceAll('_regular', ''));
const whole = new Map([...irregularlyCapitalizedFamilies, noFamily].map((family) => [split(family), family]));

/** Designs hold a font's name split at its capitals: "A Bee Zee" for "ABeeZee". */
export const storedFontName: Field<string> = {
  read(stored) {
    const name = split(text(noFamily).read(stored));
    return whole.get(name) ?? name;
  },
  write: split,
};
