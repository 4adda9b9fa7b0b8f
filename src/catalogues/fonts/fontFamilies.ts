import names from './families.txt?raw';

/** The web fonts that a design may use, by the names under which it stores them. */
export const fontFamilies: readonly string[] = names.trimEnd().split('\n');

export function searchFonts(text: string): readonly string[] {
  const wanted = text.toLowerCase();
  return fontFamilies.filter((family) => family.toLowerCase().includes(wanted));
}
