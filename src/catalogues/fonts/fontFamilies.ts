import names from './families.txt?raw';
import { irregularlyCapitalizedFamilies } from './irregularlyCapitalizedFamilies';

/** Names of all web fonts that a design may use, as the design stores them. */
export const fontFamilies: readonly string[] = [
  ...names.trimEnd().split('\n'),
  ...irregularlyCapitalizedFamilies,
].sort();

export function searchFonts(text: string): readonly string[] {
  const wanted = text.toLowerCase();
  const joined = wanted.replace(/[\s-]+/g, '');
  return fontFamilies.filter((family) => {
    const name = family.toLowerCase();
    return name.includes(wanted) || (joined && name.replaceAll(' ', '').startsWith(joined));
  });
}

/** The family in which a text is drawn: Roboto, if the stored name isn't in the catalogue. */
export const familyInUse = (family: string | null): string =>
  family && fontFamilies.includes(family) ? family : 'Roboto';
