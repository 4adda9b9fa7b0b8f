import { observable, runInAction } from 'mobx';
import type { CatalogueIcon, IconFamily } from './IconFamily';
import { iconCatalogue } from './iconCatalogue';
import { withUnderscores } from './iconNames';

/** Each line is an everyday word, followed by the names of icons that show what the word means. */
const lines = observable.box<readonly string[]>([], { deep: false });

/** Until the everyday words have loaded, a search looks at icon names only. Observers then search again. */
export const loadEverydayWords = () =>
  import('./names/words.txt?raw').then(
    ({ default: text }) => runInAction(() => lines.set(text.trimEnd().split('\n'))),
    () => {},
  );

function namesFor(text: string): string[] {
  const word = text.toLowerCase().replace(/[\s-]+/g, '');
  if (!/^[a-z]{3,}$/.test(word)) return [];
  const single = word.replace(/s$/, '');
  const meant = lines.get().filter((line) => line.startsWith(word) || line.startsWith(`${single} `));
  return [single, ...meant.flatMap((line) => line.split(' ').slice(1))];
}

/** Each icon's name as `_word_word_`, filled by the first search, since most owners never search. */
const spellings = new Map<CatalogueIcon, string>();

function spellingOf(icon: CatalogueIcon): string {
  let spelling = spellings.get(icon);
  if (spelling === undefined) {
    spelling = withUnderscores(icon.name.slice(icon.name.indexOf('.') + 1));
    spellings.set(icon, spelling);
  }
  return spelling;
}

/** Finds icons whose names contain the text, then icons that show what it means. */
export function searchIcons(families: readonly IconFamily[], text: string): readonly CatalogueIcon[] {
  const named = families.flatMap((family) => family.search(text));
  const names = namesFor(text);
  if (names.length === 0) return named;
  const found = new Set(named);
  const isMeant = new RegExp(`_(${names.join('|')})_`);
  const meant = families.flatMap(({ icons }) =>
    icons.filter((icon) => !found.has(icon) && isMeant.test(spellingOf(icon))),
  );
  return [...named, ...meant];
}

const size = /_\d+(?=_(regular|filled)$)/;

/**
 * Searches all icon families. Icons whose names begin with the text come first, and an icon with several sizes appears
 * once.
 */
export function searchAllIcons(text: string): readonly CatalogueIcon[] {
  const pictures = new Map<string, CatalogueIcon>();
  for (const icon of searchIcons(iconCatalogue, text)) {
    const picture = icon.name.replace(size, '');
    if (!pictures.has(picture) || icon.name.includes('_24_')) pictures.set(picture, icon);
  }
  const words = text
    .trim()
    .toLowerCase()
    .split(/[\s-]+/);
  const beginnings = [words.join('_'), words.join('')];
  const isCalledSo = ({ label }: CatalogueIcon) => beginnings.some((beginning) => label.startsWith(beginning));
  const icons = [...pictures.values()];
  return [...icons.filter(isCalledSo), ...icons.filter((icon) => !isCalledSo(icon))];
}
