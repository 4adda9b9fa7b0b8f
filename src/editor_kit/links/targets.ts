import type { App } from '../../api/App';
import { type CategoryList, loadCategories } from '../../api/loadCategories';
import type { AppModel } from '../../model/AppModel';
import type { Category } from '../../model/storeData';
import { htmlToPlainText } from '../../platform/htmlToPlainText';
import type { Views } from '../../toolkit/navigation/useViews';
import type { EntryKind, PickerKind } from '../pickers/PickerKind';
import { pickCategory, pickOne } from '../pickers/pickEntries';

export interface Target {
  id: string;
  name: string;
}

/** The name of what a link leads to: undefined while unknown, null once that no longer exists. */
export type TargetName = string | null | undefined;

/** What one kind of link can lead to, such as all categories. */
export interface LinkTargets {
  /** `onMark` reports what the owner has marked, where that counts even when they go back. */
  pick: (views: Views, current: string, onMark?: (target: Target) => void) => Promise<Target | undefined>;
  /** The target's name, if it has already been loaded. Call this in an observer. */
  nameOf: (model: AppModel, id: string) => string | undefined;
  askName: (app: App, id: string) => Promise<TargetName>;
  /** Finds the targets whose names contain `name`, possibly among others. */
  search: (app: App, name: string) => Promise<Target[]>;
}

type Named<Item> = Pick<EntryKind<Item>, 'idOf' | 'titleOf'>;

const targetOf = <Item>({ idOf, titleOf }: Named<Item>, item: Item): Target => ({
  id: idOf(item),
  name: htmlToPlainText(titleOf(item)),
});

function nameIn<Item>(items: readonly Item[], kind: Named<Item>, id: string): string | undefined {
  const found = items.find((item) => kind.idOf(item) === id);
  return found && targetOf(kind, found).name;
}

export function fromList<Item>(kind: PickerKind<Item>): LinkTargets {
  return {
    async pick(views, current, onMark) {
      const mark = (item: Item) => onMark?.(targetOf(kind, item));
      const item = await pickOne(views, kind, current, kind.countsOnBack ? mark : undefined);
      return item && targetOf(kind, item);
    },
    nameOf: (model, id) => nameIn(kind.held?.(model, id) ?? [], kind, id),
    async askName(app, id) {
      const list = kind.load(app, id);
      await list.loadMore();
      // While the list has more pages to load, the target may still exist.
      return nameIn(list.items, kind, id) ?? (list.hasMore ? undefined : null);
    },
    async search(app, name) {
      const list = kind.load(app);
      await (kind.search === 'site' ? list.searchFor(name) : list.loadMore());
      return list.items.map((item) => targetOf(kind, item));
    },
  };
}

const categories: Named<Category> = { idOf: ({ id }) => String(id), titleOf: ({ name }) => name };

/** The categories or brands that came with the design. */
export function fromDesign(list: CategoryList): LinkTargets {
  const nameOf = ({ shopData }: AppModel, id: string) => nameIn(shopData[list], categories, id);
  return {
    async pick(views, current) {
      const category = await pickCategory(views, list, Number(current) || 0);
      return category && targetOf(categories, category);
    },
    nameOf,
    async askName(app, id) {
      await loadCategories(app);
      return nameOf(app.model, id) ?? null;
    },
    search: async ({ model }) => model.shopData[list].map((category) => targetOf(categories, category)),
  };
}
