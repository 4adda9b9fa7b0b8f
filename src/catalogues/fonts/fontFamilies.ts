import names from './families.txt?raw';
import { unevenFamilies } from './unevenFamilies';

/** The web fonts that a design may use, by the names under which it stores them. */
export const fontFamilies: readonly string[] = [...names.trimEnd().split('\n'), ...unevenFamilies].sort();

export function searchFonts(text: string): readonly string[] {
  const wanted = text.toLowerCase();
  return fontFamilies.filter((family) => family.toLowerCase().includes(wanted));
}

/** The family that a text stands in: Roboto, where the name is none. */
export const familyInUse = (family: string | null): string =>
  family && fontFamilies.includes(family) ? family : 'Roboto';
