import { currentSite } from '../model/currentSite';
import { type Json, jsonText } from '../model/json';
import { siteKey } from '../model/site';
import { type Customer, customer, type Store, store } from '../model/storeData';
import { readWindowPreference, writeWindowPreference } from '../platform/preferences';
import type { ApiClient } from './ApiClient';
import type { App } from './App';
import { loggedOut } from './UnexpectedAnswer';

/*
 * A shop has an app of its own, and so may each of its vendors. A design is named by the app that it belongs to: ''
 * for the shop's, otherwise the vendor's id. What the site answers counts only if the site means that same app.
 */

export const vendorRoles = ['vendor', 'wcfm_vendor', 'shop_manager', 'wcpv_product_vendors'];

const isNamed = ({ role }: Customer) => vendorRoles.includes(role ?? '');

/** Shop managers are named in requests like vendors, but design the shop's own app. */
const ownAppOf = (user: Customer) => (isNamed(user) && user.role !== 'shop_manager' ? String(user.id) : '');

/** The app that the site means when this user asks. */
const appFor = ({ defaultParameters }: ApiClient, user: Customer) =>
  ownAppOf(user) || (defaultParameters.get('vendor_app') ?? '');

/** Names the user in all later requests, since vendors see and change only their own part of the shop. */
export function nameUser(api: ApiClient, user: Customer): void {
  api.ownApp = ownAppOf(user);
  if (isNamed(user)) api.defaultParameters.set('vendor', String(user.id));
  else api.defaultParameters.delete('vendor');
}

/** Lets later requests concern the app of a vendor whom the shop's owner has chosen, or the shop's own app. */
export function chooseStore({ api, model }: App, chosen: Store | null): void {
  model.designedStore = chosen;
  if (chosen) api.defaultParameters.set('vendor_app', String(chosen.id));
  else api.defaultParameters.delete('vendor_app');
}

/**
 * Asks for the open design. Throws if nobody or somebody else is logged in by now, so that the site means another app:
 * all windows share one login.
 */
export async function askForDesign({ api, model }: App): Promise<Record<string, unknown>> {
  const login = api.login();
  const answer = Object(await api.postForm('design_app_details'));
  const user = customer.read(answer.user || undefined);
  if (appFor(api, user) !== model.design.vendor) throw loggedOut();
  api.checkedLogin = login;
  // Refusals read the same whether the login has ended or the user may not save.
  if ('user' in answer && user.id === 0) model.shopData.user = user;
  return answer;
}

/** Throws like `askForDesign`, but only asks for the design if the login has changed. */
export async function checkApp(app: App): Promise<void> {
  const [login, checked] = await Promise.all([app.api.login(), app.api.checkedLogin]);
  if (login !== checked) await askForDesign(app);
}

const lastApp = () => `lastApp ${siteKey(currentSite.site)}`;

/** Remembers whose app this window designs on this site, so that its next start continues there. */
export function keepApp({ api, model }: App): void {
  const { designedStore, shopData } = model;
  const { id, role } = shopData.user;
  const kept = { user: api.ownApp && { id, role }, store: designedStore && store.write(designedStore) };
  writeWindowPreference(lastApp(), jsonText(kept as Json));
}

/** Lets requests concern the app again that this window, or else any, has designed last on this site. */
export function continueApp(app: App): void {
  const kept = JSON.parse(readWindowPreference(lastApp()) ?? '{}');
  nameUser(app.api, customer.read(kept.user || undefined));
  chooseStore(app, kept.store ? store.read(kept.store) : null);
}
