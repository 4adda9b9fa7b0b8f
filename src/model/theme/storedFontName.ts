import { type Field, text } from '../fields';
import { toTitleCase } from '../toTitleCase';

/** Designs hold a font's name split at its capitals: "A Bee Zee" for "ABeeZee". */
export const storedFontName: Field<string> = {
  ...text(),
  write: (family) => toTitleCase(family.replaceAll('_regular', '')),
};
