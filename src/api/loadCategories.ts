import { runInAction } from 'mobx';
import { storeBootstrap } from '../model/storeBootstrap';
import type { App } from './App';
import { dedupeRequest } from './dedupeRequest';
import { notFromPlugin } from './UnexpectedAnswer';

const lists = ['categories', 'brands'] as const;
export type CategoryList = (typeof lists)[number];

/** Loads the shop's categories and brands again. Known ones stay the same objects, so that lists keep their place. */
export function loadCategories({ model, api }: App): Promise<void> {
  const { shopData } = model;
  return dedupeRequest(shopData, async () => {
    const answer = Object(await api.postForm('design_app_details'));
    if (!Array.isArray(answer.categories)) throw notFromPlugin();
    runInAction(() => {
      for (const name of lists) {
        const field = storeBootstrap.fields[name];
        shopData[name] = field.reconcile!([...shopData[name]], field.read(answer[name]));
      }
    });
  });
}
