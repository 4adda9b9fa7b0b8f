import type { App } from '../../api/App';
import { type CategoryList, loadCategories } from '../../api/loadCategories';
import type { AppModel } from '../../model/AppModel';
import { htmlToPlainText } from '../../platform/htmlToPlainText';
import type { Views } from '../../toolkit/navigation/useViews';
import { pickCategory } from '../pickers/CategoryPickerPage';
import { pickOne } from '../pickers/ListPickerPage';
import type { PickerKind } from '../pickers/PickerKind';

interface Target {
  id: string;
  name: string;
}

/** Undefined while nobody knows it, null once there is no such thing any more. */
export type TargetName = string | null | undefined;

/** What a link of one type can lead to. */
export interface LinkTargets {
  /** Nothing when the owner goes back. */
  pick: (views: Views, current: string) => Promise<Target | undefined>;
  /** What the target with this id is called, where the application holds it already. For observers. */
  nameOf: (model: AppModel, id: string) => string | undefined;
  /** Asks the site for it. */
  askName: (app: App, id: string) => Promise<TargetName>;
  /** At least those that have this name in theirs. */
  search: (app: App, name: string) => Promise<Target[]>;
}

const nameIn = (targets: readonly Target[], id: string) => targets.find((target) => target.id === id)?.name;

export function fromList<Item>(kind: PickerKind<Item>): LinkTargets {
  const linkTo = (item: Item) => ({ id: kind.idOf(item), name: htmlToPlainText(kind.titleOf(item)) });
  return {
    async pick(views, current) {
      const item = await pickOne(views, kind, current);
      return item && linkTo(item);
    },
    nameOf: (model, id) => nameIn(kind.held?.(model).map(linkTo) ?? [], id),
    async askName(app, id) {
      const list = kind.load(app, id);
      await list.loadMore();
      // It may stand on a further page.
      return nameIn(list.items.map(linkTo), id) ?? (list.hasMore ? undefined : null);
    },
    async search(app, name) {
      const list = kind.load(app);
      await (kind.search === 'site' ? list.searchFor(name) : list.loadMore());
      return list.items.map(linkTo);
    },
  };
}

/** Out of what came with the design. */
export function fromDesign(list: CategoryList): LinkTargets {
  const linkTo = ({ id, name }: { id: number; name: string }) => ({ id: String(id), name: htmlToPlainText(name) });
  const nameOf = ({ bootstrap }: AppModel, id: string) => nameIn(bootstrap[list].map(linkTo), id);
  return {
    async pick(views, current) {
      const category = await pickCategory(views, list, Number(current) || 0);
      return category && linkTo(category);
    },
    nameOf,
    async askName(app, id) {
      await loadCategories(app);
      return nameOf(app.model, id) ?? null;
    },
    search: async ({ model }) => model.bootstrap[list].map(linkTo),
  };
}
