import { parentsOf, pathOf } from '../../model/categoryTree';
import type { Category } from '../../model/storeData';
import { comparable, isRelated, isSame } from './names';

/** A category of another shop, as far as it is known. */
export interface ForeignCategory {
  /** Its name, after those of the categories that it lies in. */
  path: readonly string[];
  /** By what else it is called, the surest first. */
  otherNames: readonly string[];
}

interface Candidate {
  category: Category;
  path: string[];
  isFilled: boolean;
  uses: number;
}

export interface Similar {
  category: Category;
  isNamesake: boolean;
  /** What stood for the other category stands for this one, too. */
  isAlike: boolean;
}

const isAny = () => true;

/**
 * For each category of another shop the one that takes its place here: its namesake, else one whose name is like its own,
 * else any. Of several it is one that has something to see, that no other has got yet, that lies in the same department, and
 * on the same level, the first wish being the greatest.
 */
export function similarCategories(
  wanted: readonly ForeignCategory[],
  categories: readonly Category[],
): ReadonlyMap<ForeignCategory, Similar> {
  const parents = parentsOf(categories);
  const lineOf = (category: Category) => [...pathOf(category, parents), category];
  const filled = new Set(categories.filter(({ count }) => count > 0).flatMap(lineOf));
  const candidates = categories.map((category): Candidate => {
    const path = lineOf(category).map(({ name }) => comparable(name));
    return { category, path, isFilled: filled.has(category), uses: 0 };
  });

  function nearest({ path: wantedPath }: ForeignCategory, among: readonly Candidate[]): Candidate {
    const departments = wantedPath.slice(0, -1).map(comparable);
    const distance = ({ path, isFilled, uses }: Candidate) =>
      (isFilled ? 0 : 10_000) +
      uses * 100 -
      departments.filter((name) => path.some((each) => isRelated(each, name))).length * 10 +
      Math.abs(path.length - Math.max(wantedPath.length, 1));
    return among.reduce((best, each) => (distance(each) < distance(best) ? each : best));
  }

  const found = new Map<ForeignCategory, Similar>();
  // Who has a namesake gets it, before others choose.
  for (const isLike of [isSame, isRelated, isAny]) {
    for (const foreign of wanted.filter((each) => !found.has(each))) {
      // Nothing is like the empty name, so it counts only where any category will do.
      const names = [...foreign.path.slice(-1), ...foreign.otherNames, ''].map(comparable);
      const among = names
        .map((name) => candidates.filter(({ path }) => isLike(path.at(-1)!, name)))
        .find(({ length }) => length > 0);
      if (!among) continue;
      const chosen = nearest(foreign, among);
      chosen.uses++;
      found.set(foreign, { category: chosen.category, isNamesake: isLike === isSame, isAlike: isLike !== isAny });
    }
  }
  return found;
}
