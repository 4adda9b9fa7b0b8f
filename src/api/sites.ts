import { runInAction } from 'mobx';
import type { AppModel } from '../model/AppModel';
import { currentSite } from '../model/currentSite';
import { type Json, jsonText } from '../model/json';
import { addressKey, type Site, site, siteKey } from '../model/site';
import { failed } from '../model/statusMessage';
import { readPreference, writePreference } from '../platform/preferences';
import { forgetSite, type ListChange, type ListedSite, sharedSites } from '../platform/siteAccess';
import type { App } from './App';
import { loadDesign } from './loadDesign';
import { openDesign } from './openDesign';

const PREFERENCE = 'accounts';
const IS_SHARED = 'accountsShared';

interface StoredSites {
  sites: Site[];
  /** Stored entries that this version can't read. They are kept for a newer version, or for repair by hand. */
  others: Json[];
}

/** The sites stored in this browser; null at its first start. */
function storedSites(): StoredSites | null {
  const text = readPreference(PREFERENCE);
  if (text === null) return null;
  const found: StoredSites = { sites: [], others: [] };
  for (const entry of entriesIn(text)) {
    try {
      found.sites.push(site.read(entry));
    } catch {
      found.others.push(entry);
    }
  }
  return found;
}

function entriesIn(text: string): Json[] {
  try {
    // The stored text "0" means that there are no sites.
    return [JSON.parse(text) || []].flat();
  } catch {
    return [text];
  }
}

/** The details of a site that all windows and devices share. The shop's API keys stay on this device. */
const sharedDetails = ({ id, name, url, description, logo, type }: Site) => ({
  id,
  name,
  url,
  description,
  logo,
  type,
});

/** Removes duplicates: earlier versions sharedDetails a shop twice if it was added with http and with https. */
function onlyOnce(list: ListedSite[]): ListedSite[] {
  const sites = new Map<string, ListedSite>();
  for (const entry of list) {
    const key = siteKey(entry);
    if (!sites.has(key) || /^https:/i.test(entry.url)) sites.set(key, entry);
  }
  return [...sites.values()];
}

/** Adds what only this device knows to the shared entries. Leaves out those that only a newer version can read. */
const readShared = (list: ListedSite[], known: readonly Site[]): Site[] =>
  onlyOnce(list).flatMap((entry) => {
    const own = known.find((it) => siteKey(it) === siteKey(entry));
    try {
      return site.read({ ...(own && site.write(own)), ...entry });
    } catch {
      return [];
    }
  });

/** Shows these sites and marks the selected one. Stores them on this device, with the shops' API keys. */
function showSites(model: AppModel, sites: Site[], wanted = siteKey(currentSite.site)) {
  for (const each of sites) each.selected = siteKey(each) === wanted;
  const others = storedSites()?.others ?? [];
  writePreference(PREFERENCE, jsonText([...sites.map((it) => site.write(it)), ...others]));
  runInAction(() => {
    model.sites = sites;
  });
}

let changes = 0;

/** Sends a change to the list that all windows and devices share, and shows the list that comes back. */
async function shareSites(model: AppModel, change?: ListChange): Promise<void> {
  const turn = ++changes;
  const shared = await sharedSites(change);
  // Drops the answer if there was a later change, whose answer includes this one.
  if (shared && turn === changes) showSites(model, readShared(shared, model.sites));
}

const tellOfFailure =
  ({ statusSubject }: AppModel) =>
  (error: Error) =>
    statusSubject.send(failed(`Your list of sites isn’t kept. ${error.message}`));

/** Loads the shared list of sites again, since another window or device may have changed it. */
export const refreshSites = (model: AppModel): Promise<void> => shareSites(model).catch(() => {});

/** Who starts for the first time: a new owner, or a known owner's new device. */
export type Newcomer = 'owner' | 'device';

/** Makes the site that this device worked on last the current one. */
export async function restoreSites(model: AppModel, shared: ListedSite[] | null): Promise<Newcomer | null> {
  const stored = storedSites();
  const known = stored?.sites ?? [];
  let list = shared;
  // Earlier versions kept a list of sites in each browser, which is now added to the shared one.
  if (stored && (list === null || readPreference(IS_SHARED) === null)) {
    const keys = new Set(list?.map(siteKey));
    list = await sharedSites({ add: known.filter((it) => !keys.has(siteKey(it))).map(sharedDetails) });
  }
  writePreference(IS_SHARED, 'true');
  const sites = readShared(list ?? [], known);
  // A new device starts with the newest site, since the oldest one is the demo shop.
  const last = sites.find(({ selected }) => selected) ?? sites.at(stored ? 0 : -1);
  if (last?.url) runInAction(() => (currentSite.site = last));
  if (stored || list) showSites(model, sites);
  if (stored) return null;
  return list ? 'device' : 'owner';
}

/** Switches to another site, and forgets the vendors of the last one. */
function makeCurrent(app: App, next: Site) {
  app.api.defaultParameters.clear();
  runInAction(() => {
    currentSite.site = next;
    app.model.designedStore = null;
    openDesign(app);
  });
}

/** Adds a site and makes it the current one. False if it was connected before, and only its details are new. */
export function connectSite(app: App, added: Site): boolean {
  const { model } = app;
  const key = siteKey(added);
  const others = model.sites.filter((it) => siteKey(it) !== key);
  const isNew = others.length === model.sites.length;
  showSites(model, [...others, added], key);
  makeCurrent(app, added);
  shareSites(model, { add: [sharedDetails(added)] }).catch(tellOfFailure(model));
  return isNew;
}

export function selectSite(app: App, chosen: Site): Promise<void> {
  showSites(app.model, [...app.model.sites], siteKey(chosen));
  makeCurrent(app, chosen);
  return loadDesign(app);
}

/** Removes a site and ends its session. If it was the current one, the first of the others takes its place. */
export async function removeSite(app: App, removed: Site): Promise<void> {
  const { model } = app;
  const key = siteKey(removed);
  const others = model.sites.filter((it) => siteKey(it) !== key);
  showSites(model, others);
  if (siteKey(currentSite.site) === key) {
    const [next] = model.sites;
    if (next) void selectSite(app, next);
    else makeCurrent(app, site.make());
  }
  await shareSites(model, { remove: [sharedDetails(removed)] }).catch(tellOfFailure(model));
  app.themeStore.forget(key);
  await model.draftStore.deleteDrafts(key);
  if (!model.sites.some(({ url }) => addressKey(url) === addressKey(removed.url))) await forgetSite(removed.url);
}
