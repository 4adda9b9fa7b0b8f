import { currentSite } from '../model/currentSite';
import { documentKinds } from '../model/documents/documentKinds';
import { type Json, jsonText } from '../model/json';
import { succeeded } from '../model/statusMessage';
import { storeBootstrap } from '../model/storeBootstrap';
import type { Customer } from '../model/storeData';
import { themeDocument } from '../theme_store/themeDocument';
import type { ApiClient } from './ApiClient';
import type { App } from './App';
import { openDesign } from './openDesign';
import { moveSite } from './sites';
import { notFromPlugin } from './UnexpectedAnswer';
import { problemText, withProgress } from './withProgress';

export const vendorRoles = ['vendor', 'wcfm_vendor', 'shop_manager', 'wcpv_product_vendors'];

/** Adds a vendor's id to all later requests, since vendors see and change only their own part of the shop. */
export function rememberVendor({ defaultParameters }: ApiClient, { id, role }: Customer) {
  if (vendorRoles.includes(role ?? '')) defaultParameters.set('vendor', String(id));
  else defaultParameters.delete('vendor');
}

const keys = Object.entries(storeBootstrap.fields).map(([name, { key }]: [string, { key?: string }]) => key ?? name);

/**
 * Whether an answer holds a design. Sites may refuse with an object, too: read as a design it would be empty, and
 * publishing it would empty the app.
 */
const tellsOfDesign = (answer: unknown) => keys.some((key) => key in Object(answer));

const whenAborted = (signal: AbortSignal) =>
  new Promise<never>((_, reject) => signal.addEventListener('abort', () => reject(signal.reason)));

/** Loads the current site's design, and drops the answer if another design is opened meanwhile. */
export async function loadDesign(app: App): Promise<void> {
  const { model, api, themeStore } = app;
  openDesign(app);
  const { design } = model;
  const signal = model.beginLoad();
  const { user } = model.shopData;
  const load = async () => {
    await design.draftsLoaded;
    const askedAt = performance.now();
    const { place, body: answer } = await api.designDetails();
    signal.throwIfAborted();
    if (!tellsOfDesign(answer)) throw notFromPlugin();
    if (place !== currentSite.url) {
      await moveSite(app, place, !jsonText(answer as Json).includes(currentSite.url));
      return void loadDesign(app).then(() => {
        const needsLogin = model.shopData.user.id === 0;
        const text = `The shop has moved to ${place}, and your changes with it.`;
        if (model.design.homePage.isLoaded) model.statusSubject.send({ ...succeeded(text), needsLogin });
      });
    }
    const documents = [
      design.homePage,
      design.appSettings,
      design.document(themeDocument(themeStore)),
      design.document(documentKinds.pushSettings(currentSite.site.type)),
    ];
    const { ...data } = Object(answer);
    const stored = documents.map(({ kind: { option, keyInDesign = option } }) => {
      const found = data[keyInDesign];
      delete data[keyInDesign];
      return found;
    });
    const shop = storeBootstrap.read(data);
    // A user who has logged out while the design was loading stays logged out.
    if (model.shopData.user !== user) shop.user = model.shopData.user;
    rememberVendor(api, shop.user);
    // Only this answer tells whether the user is a vendor. Vendors have their own design, which is loaded instead.
    if (api.vendor !== design.vendor) return void loadDesign(app);
    const isForgotten = model.shopData.user === user && user.id > 0 && shop.user.id === 0;
    model.shopData = shop;
    model.isUserKnown = true;
    const problems = documents.flatMap((document, index) => {
      try {
        design.receive(document, stored[index], askedAt);
        return [];
      } catch (error) {
        return [`The ${document.kind.name} can’t be read. ${problemText(error)}`];
      }
    });
    // After PHP has printed a notice, the site can't set cookies, and forgets the login.
    if (isForgotten)
      problems.push('The site didn’t keep your login. Notices that its plug-ins print can be the reason.');
    // Reports unreadable documents only after loading the others, which can be edited all the same.
    if (problems.length > 0) throw new Error(problems.join(' '));
  };
  await withProgress(model, 'Please Wait Loading...', () =>
    Promise.race([load(), whenAborted(signal)]).catch((error) => {
      if (!signal.aborted && !design.homePage.isLoaded) model.designProblem = problemText(error);
      throw error;
    }),
  );
}
