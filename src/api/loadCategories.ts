import { runInAction } from 'mobx';
import { storeBootstrap } from '../model/storeBootstrap';
import type { App } from './App';
import { notFromPlugin } from './UnexpectedAnswer';

export type CategoryList = 'categories' | 'brands';

const lists: readonly CategoryList[] = ['categories', 'brands'];

/** Brings those that the shop has now. What was there stays the same object, so that a list keeps its place. */
async function askForCategories({ model, api }: App): Promise<void> {
  const { bootstrap } = model;
  const answer = Object(await api.postForm('design_app_details'));
  if (!Array.isArray(answer.categories)) throw notFromPlugin();
  runInAction(() => {
    for (const name of lists) {
      const field = storeBootstrap.fields[name];
      bootstrap[name] = field.renew!([...bootstrap[name]], field.read(answer[name]));
    }
  });
}

const underWay = new WeakMap<object, Promise<void>>();

/** The answer is as large as the design, so all who want to know at the same time share it. */
export function loadCategories(app: App): Promise<void> {
  const { bootstrap } = app.model;
  const asked = underWay.get(bootstrap) ?? askForCategories(app).finally(() => underWay.delete(bootstrap));
  underWay.set(bootstrap, asked);
  return asked;
}
