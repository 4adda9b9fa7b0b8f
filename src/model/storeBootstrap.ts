import { appSettings } from './appSettings';
import { block } from './block';
import { ignored, list, orBlank, under, vital } from './fields';
import { product } from './product';
import { type RecordOf, readOnlyRecord } from './record';
import { firebaseSettings } from './shopSettings';
import { category, customer, infoLink, post, store } from './storeData';
import { designTheme } from './theme/designTheme';

/** The shop's data, which the previews show. */
export const shopData = readOnlyRecord('ShopData', {
  recentProducts: list(product),
  categories: list(category),
  stores: list(store),
  user: orBlank(customer),
  brands: list(category),
  posts: list(post),
  informations: list(infoLink),
});
export interface ShopData extends RecordOf<typeof shopData> {}

/**
 * What a site answers when its design is loaded: the design itself, and the shop's data. A broken design mustn't be taken
 * for an empty one, or publishing that would empty the app.
 */
export const storeBootstrap = readOnlyRecord('StoreBootstrap', {
  blocks: under('lumeno_blocks', vital(orBlank(list(block)))),
  settings: under('lumeno_settings', vital(orBlank(appSettings))),
  theme: under('lumeno_theme', vital(orBlank(designTheme))),
  ...shopData.fields,
  typography: ignored,
  firebaseSettings: orBlank(firebaseSettings),
});
export interface StoreBootstrap extends RecordOf<typeof storeBootstrap> {}
