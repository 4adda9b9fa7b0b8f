import type { App } from '../../api/App';
import type { AppModel } from '../../model/AppModel';
import type { Category } from '../../model/storeData';
import { htmlToPlainText } from '../../platform/htmlToPlainText';
import type { Views } from '../../toolkit/navigation/useViews';
import { pickCategory } from '../pickers/CategoryPickerPage';
import { pickOne } from '../pickers/ListPickerPage';
import type { PickerKind } from '../pickers/PickerKind';

/** What a link of one type can lead to. */
export interface LinkTargets {
  /** Nothing when the owner goes back. */
  pick: (views: Views, model: AppModel, current: string) => Promise<{ id: string; name: string } | undefined>;
  /** What the target with this id is called, as far as that is known. */
  nameOf?: (model: AppModel, id: string) => string | undefined;
  /** The same, for what the site has to be asked. */
  askName?: (app: App, id: string) => Promise<string | undefined>;
}

export function fromList<Item>(kind: PickerKind<Item>): LinkTargets {
  const linkTo = (item: Item) => ({ id: kind.idOf(item), name: htmlToPlainText(kind.titleOf(item)) });
  return {
    async pick(views, _model, current) {
      const item = await pickOne(views, kind, current);
      return item && linkTo(item);
    },
    async askName(app, id) {
      const list = kind.load(app, id);
      await list.loadMore();
      return list.items.map(linkTo).find((link) => link.id === id)?.name;
    },
  };
}

const linkOf = ({ id, name }: Category) => ({ id: String(id), name: htmlToPlainText(name) });

/** Out of what came with the design. */
export const fromDesign = (list: 'categories' | 'brands'): LinkTargets => ({
  async pick(views, { bootstrap }, current) {
    const category = await pickCategory(views, bootstrap[list], Number(current) || 0);
    return category && linkOf(category);
  },
  nameOf: ({ bootstrap }, id) => bootstrap[list].map(linkOf).find((link) => link.id === id)?.name,
});
