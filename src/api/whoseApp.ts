import { runInAction } from 'mobx';
import type { AppModel, WhoseApp } from '../model/AppModel';
import { currentSite } from '../model/currentSite';
import type { SavedDocument } from '../model/documents/SavedDocument';
import { type Json, jsonText } from '../model/json';
import { siteKey } from '../model/site';
import { type Customer, customer, store } from '../model/storeData';
import { readWindowPreference, writeWindowPreference } from '../platform/preferences';
import type { App } from './App';
import { loggedOut } from './UnexpectedAnswer';

/*
 * A shop has an app of its own, and so may each of its vendors. `AppModel.whoseApp` tells whose is designed, and saves go
 * there: `openDesign` opens the app's design and names the same people in all later requests. A design's `vendor` is ''
 * for the shop's own app, otherwise the vendor's id.
 *
 * All windows share one login, so the site may mean another app by now. Its answers count only if it means this one.
 */

export const vendorRoles = ['vendor', 'wcfm_vendor', 'shop_manager', 'wcpv_product_vendors'];

const isNamed = ({ role }: Customer) => vendorRoles.includes(role ?? '');

/** Shop managers are named in requests like vendors, but design the shop's own app. */
const hasOwnApp = (user: Customer) => isNamed(user) && user.role !== 'shop_manager';

/** The app that the site means when requests name these people. */
function appOf({ user, store }: WhoseApp): string {
  const vendor = hasOwnApp(user) ? user : store;
  return vendor ? String(vendor.id) : '';
}

/** Opens the design that is the right one after a change of the site, the user or the chosen store. */
export function openDesign({ model, api, themeStore }: App, changed: Partial<WhoseApp> = {}): void {
  const whoseApp = { ...model.whoseApp, ...changed };
  const { user, store } = whoseApp;
  api.defaultParameters = {
    ...(isNamed(user) && { vendor: String(user.id) }),
    ...(store && { vendor_app: String(store.id) }),
  };
  api.checkedLogin = null;
  runInAction(() => {
    model.whoseApp = whoseApp;
    model.openDesign(appOf(whoseApp));
    const { site, vendor } = model.design;
    // A theme that is made before a shop is connected goes to the first one.
    themeStore.openDesign(currentSite.url ? `${site} ${vendor}` : '');
  });
}

/** Throws if the document doesn't belong to the open design: a load would bring another one, and a save overwrite it. */
export function assertDesignIsOpen<Content>({ model }: App, document: SavedDocument<Content>): void {
  if (!model.design.has(document)) throw new Error('Another design was opened meanwhile. Your changes are kept.');
}

/** Asks for the open design. Throws if nobody or somebody else is logged in by now, so that the site means another app. */
export async function askForDesign({ api, model }: App): Promise<Record<string, unknown>> {
  const login = api.login();
  const answer = Object(await api.postForm('design_app_details'));
  const user = customer.read(answer.user || undefined);
  if (appOf({ ...model.whoseApp, user }) !== model.design.vendor) throw loggedOut();
  api.checkedLogin = login;
  // Refusals read the same whether the login has ended or the user may not save.
  if ('user' in answer && user.id === 0 && model.shopData.user.id > 0) model.shopData.user = user;
  return answer;
}

/** Throws like `askForDesign`, but only asks for the design if the login has changed. */
export async function checkApp(app: App): Promise<void> {
  const [login, checked] = await Promise.all([app.api.login(), app.api.checkedLogin]);
  if (login !== checked) await askForDesign(app);
}

const preference = () => `lastApp ${siteKey(currentSite.site)}`;

/** Remembers whose app this window designs on this site, so that its next start continues there. */
export function keepApp({ whoseApp: { user, store: chosen } }: AppModel): void {
  const kept = { user: hasOwnApp(user) && { id: user.id, role: user.role }, store: chosen && store.write(chosen) };
  writeWindowPreference(preference(), jsonText(kept as Json));
}

/** Whose app this window, or else any, has designed last on this site. */
export function lastApp(): WhoseApp {
  const kept = JSON.parse(readWindowPreference(preference()) ?? '{}');
  return { user: customer.read(kept.user || undefined), store: kept.store ? store.read(kept.store) : null };
}
