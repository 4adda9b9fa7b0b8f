import type { Category } from './storeData';

export type CategoryParents = ReadonlyMap<Category, Category | undefined>;

/**
 * Maps each category to its parent. A category whose parent is unknown, or that would be its own ancestor, is
 * top-level.
 */
export function parentsOf(categories: readonly Category[]): CategoryParents {
  const byId = new Map([...categories].reverse().map((category) => [category.id, category]));
  const above = ({ parent }: Category) => (parent === 0 ? undefined : byId.get(parent));
  const isBelowItself = (category: Category) => {
    const seen = new Set<Category>();
    let each = above(category);
    while (each && each !== category && !seen.has(each)) {
      seen.add(each);
      each = above(each);
    }
    return each === category;
  };
  return new Map(categories.map((category) => [category, isBelowItself(category) ? undefined : above(category)]));
}

/** The ancestors of a category, from the top level down to its parent. */
export function pathOf(category: Category, parents: CategoryParents): Category[] {
  const parent = parents.get(category);
  return parent ? [...pathOf(parent, parents), parent] : [];
}

export interface TreeRow {
  category: Category;
  depth: number;
  hasChildren: boolean;
}

/** Maps each category to its children, and undefined to the top-level categories. */
function childrenIn(parents: CategoryParents): ReadonlyMap<Category | undefined, readonly Category[]> {
  const children = new Map<Category | undefined, Category[]>();
  for (const [category, parent] of parents) {
    const siblings = children.get(parent);
    if (siblings) siblings.push(category);
    else children.set(parent, [category]);
  }
  return children;
}

/** The category tree as a flat list of rows, without the children of collapsed categories. */
export function treeRows(parents: CategoryParents, open: ReadonlySet<Category>): TreeRow[] {
  const children = childrenIn(parents);
  const rowsBelow = (parent: Category | undefined, depth: number): TreeRow[] =>
    (children.get(parent) ?? []).flatMap((category) => [
      { category, depth, hasChildren: children.has(category) },
      ...(open.has(category) ? rowsBelow(category, depth + 1) : []),
    ]);
  return rowsBelow(undefined, 0);
}

/** The category tree as the shop's app shows it: only categories with parent 0 are top-level. */
export interface CategoryTree {
  readonly top: readonly Category[];
  childrenOf(category: Category): readonly Category[];
}

const trees = new WeakMap<readonly Category[], CategoryTree>();

export function categoryTree(categories: readonly Category[]): CategoryTree {
  const known = trees.get(categories);
  if (known) return known;
  const children = childrenIn(parentsOf(categories));
  const tree: CategoryTree = {
    top: categories.filter(({ parent }) => parent === 0),
    childrenOf: (category) => children.get(category) ?? [],
  };
  trees.set(categories, tree);
  return tree;
}
