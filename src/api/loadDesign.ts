import { currentSite } from '../model/currentSite';
import { storeBootstrap } from '../model/storeBootstrap';
import type { Customer } from '../model/storeData';
import { connectSites } from '../platform/siteAccess';
import { showShopTheme } from '../theme_store/editedTheme';
import type { ApiClient } from './ApiClient';
import type { App } from './App';
import { notFromPlugin } from './UnexpectedAnswer';
import { problemText, withProgress } from './withProgress';

export const vendorRoles = ['vendor', 'wcfm_vendor', 'shop_manager', 'wcpv_product_vendors'];

/** What a vendor asks for and saves concerns their own part of the shop. */
export function rememberVendor({ defaultParameters }: ApiClient, { id, role }: Customer) {
  if (vendorRoles.includes(role ?? '')) defaultParameters.set('vendor', String(id));
  else defaultParameters.delete('vendor');
}

const keys = Object.entries(storeBootstrap.fields).map(([name, { key }]: [string, { key?: string }]) => key ?? name);

/** Sites refuse with an object too. Taken for a design it would be an empty one, and publishing that empties the app. */
const tellsOfDesign = (answer: unknown) => keys.some((key) => key in Object(answer));

const whenAborted = (signal: AbortSignal) =>
  new Promise<never>((_, reject) => signal.addEventListener('abort', () => reject(signal.reason)));

export interface LoadDesignOptions {
  /** Also gives the editor the theme of the design. */
  showsTheme?: boolean;
}

/** Brings the current site's design into the application, unless another one is wanted before it has come. */
export async function loadDesign({ model, api, themeStore }: App, { showsTheme = true }: LoadDesignOptions = {}) {
  const signal = model.expectDesign();
  const { user } = model.bootstrap;
  const load = async () => {
    await connectSites([currentSite.url]);
    const answer = await api.postForm('design_app_details');
    signal.throwIfAborted();
    if (!tellsOfDesign(answer)) throw notFromPlugin();
    const design = storeBootstrap.read(answer);
    // Who has logged out meanwhile isn't brought back.
    if (model.bootstrap.user !== user) design.user = model.bootstrap.user;
    model.takeDesign(design);
    rememberVendor(api, design.user);
    if (showsTheme) showShopTheme(themeStore, design.theme);
  };
  await withProgress(model, 'Please Wait Loading...', () =>
    Promise.race([load(), whenAborted(signal)]).catch((error) => {
      if (!signal.aborted && !model.designLoaded) model.designProblem = problemText(error);
      throw error;
    }),
  );
}
