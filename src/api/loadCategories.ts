import { runInAction } from 'mobx';
import { storeBootstrap } from '../model/storeBootstrap';
import type { App } from './App';
import { dedupeRequest } from './dedupeRequest';
import { notFromPlugin } from './UnexpectedAnswer';

const lists = ['categories', 'brands'] as const;
export type CategoryList = (typeof lists)[number];

/**
 * Loads the shop's categories and brands again once the owner has left the window, since they come with the whole design.
 * Known ones stay the same objects, so that lists keep their place.
 */
export function loadCategories(app: App): Promise<void> {
  const { shopData } = app.model;
  const load = async () => {
    const answer = Object(await app.api.postForm('design_app_details'));
    if (!Array.isArray(answer.categories)) throw notFromPlugin();
    runInAction(() => {
      for (const name of lists) {
        const field = storeBootstrap.fields[name];
        shopData[name] = field.reconcile!([...shopData[name]], field.read(answer[name]));
      }
    });
  };
  return dedupeRequest(app, 'categories', load, Number.POSITIVE_INFINITY);
}
