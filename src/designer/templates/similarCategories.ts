import { parentsOf, pathOf } from '../../model/categoryTree';
import type { Category } from '../../model/storeData';
import { comparable, isRelated, isSame } from './compareNames';

/** A category of another shop. */
export interface ForeignCategory {
  /** The category's own name, after the names of the categories that contain it. */
  path: readonly string[];
  /** Further names that the design has for the category, the most reliable first. */
  otherNames: readonly string[];
}

interface Candidate {
  category: Category;
  path: string[];
  isFilled: boolean;
}

export interface Similar {
  category: Category;
  isNamesake: boolean;
  /** Whether the two categories have the same name or similar ones. */
  isAlike: boolean;
}

const isAny = () => true;

/** What WordPress calls the category for all that has no other, in the languages that most shops have. */
const leftovers = new Set([
  'uncategorized',
  'uncategorised',
  'unkategorisiert',
  'non classé',
  'sin categoría',
  'sin categorizar',
  'senza categoria',
  'sem categoria',
  'geen categorie',
  'bez kategorii',
]);

/**
 * Finds a category of this shop for each category of another shop: by the same name, a similar name, or any. No two get
 * the same, so that some get none where the shop has fewer. Of several categories it takes one with products, then one
 * with similar parents and at the same depth.
 */
export function similarCategories(
  wanted: readonly ForeignCategory[],
  categories: readonly Category[],
  /** Ids of categories that the design leads to already. */
  taken: ReadonlySet<string>,
): ReadonlyMap<ForeignCategory, Similar> {
  const parents = parentsOf(categories);
  const lineOf = (category: Category) => [...pathOf(category, parents), category];
  const filled = new Set(categories.filter(({ count }) => count > 0).flatMap(lineOf));
  const free = new Set(
    categories
      .filter(({ id }) => !taken.has(String(id)))
      .map((category): Candidate => {
        const path = lineOf(category).map(({ name }) => comparable(name));
        return { category, path, isFilled: filled.has(category) };
      }),
  );

  function nearest({ path: wantedPath }: ForeignCategory, among: readonly Candidate[]): Candidate {
    const departments = wantedPath.slice(0, -1).map(comparable);
    const distance = ({ path, isFilled }: Candidate) =>
      (leftovers.has(path.at(-1)!) ? 20_000 : 0) +
      (isFilled ? 0 : 10_000) -
      departments.filter((name) => path.some((each) => isRelated(each, name))).length * 10 +
      Math.abs(path.length - Math.max(wantedPath.length, 1));
    return among.reduce((best, each) => (distance(each) < distance(best) ? each : best));
  }

  const found = new Map<ForeignCategory, Similar>();
  // The first round assigns all categories with the same name, before others choose a similar one.
  for (const isLike of [isSame, isRelated, isAny]) {
    for (const foreign of wanted.filter((each) => !found.has(each))) {
      // The empty name lets categories without a name take part in the last round, in which every name matches.
      const names = [...foreign.path.slice(-1), ...foreign.otherNames, ''].map(comparable);
      const among = names
        .map((name) => [...free].filter(({ path }) => isLike(path.at(-1)!, name)))
        .find(({ length }) => length > 0);
      if (!among) continue;
      const chosen = nearest(foreign, among);
      free.delete(chosen);
      found.set(foreign, { category: chosen.category, isNamesake: isLike === isSame, isAlike: isLike !== isAny });
    }
  }
  return found;
}
