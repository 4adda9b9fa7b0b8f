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
  /** What can't be read stays as it is, for a newer version or a hand. */
  others: Json[];
}

/** Null at the first start on this device. */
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
    // "0" stands for no sites.
    return [JSON.parse(text) || []].flat();
  } catch {
    return [text];
  }
}

/** What the owner's other windows and devices are told. The keys of a shop stay on the device that has them. */
const listed = ({ id, name, url, description, logo, type }: Site) => ({ id, name, url, description, logo, type });

/** Earlier versions listed a shop twice that was added by http and by https. */
function onlyOnce(list: ListedSite[]): ListedSite[] {
  const sites = new Map<string, ListedSite>();
  for (const entry of list) {
    const key = siteKey(entry);
    if (!sites.has(key) || /^https:/i.test(entry.url)) sites.set(key, entry);
  }
  return [...sites.values()];
}

/** With what this device alone knows. An entry that a newer version has made is left to that. */
const readShared = (list: ListedSite[], known: readonly Site[]): Site[] =>
  onlyOnce(list).flatMap((entry) => {
    const own = known.find((it) => siteKey(it) === siteKey(entry));
    try {
      return site.read({ ...(own && site.write(own)), ...entry });
    } catch {
      return [];
    }
  });

/** This device remembers which one it works on, and what only it knows. */
function showSites(model: AppModel, sites: Site[], wanted = siteKey(currentSite.site)) {
  for (const each of sites) each.selected = siteKey(each) === wanted;
  const others = storedSites()?.others ?? [];
  writePreference(PREFERENCE, jsonText([...sites.map((it) => site.write(it)), ...others]));
  runInAction(() => {
    model.sites = sites;
  });
}

let changes = 0;

/** Brings a change to the other windows and devices, and theirs here. */
async function shareSites(model: AppModel, change?: ListChange): Promise<void> {
  const turn = ++changes;
  const shared = await sharedSites(change);
  // The answer to a later change knows of this one, too.
  if (shared && turn === changes) showSites(model, readShared(shared, model.sites));
}

const tellOfFailure =
  ({ statusSubject }: AppModel) =>
  (error: Error) =>
    statusSubject.send(failed(`Your list of sites isn’t kept. ${error.message}`));

/** Where another window or device may have changed them. */
export const refreshSites = (model: AppModel): Promise<void> => shareSites(model).catch(() => {});

/** Who is here for the first time. */
export type Newcomer = 'owner' | 'device';

/** Makes the site that this device worked on last the current one. */
export async function restoreSites(model: AppModel, shared: ListedSite[] | null): Promise<Newcomer | null> {
  const stored = storedSites();
  const known = stored?.sites ?? [];
  let list = shared;
  // Earlier versions kept a list in each browser.
  if (stored && (list === null || readPreference(IS_SHARED) === null)) {
    const keys = new Set(list?.map(siteKey));
    list = await sharedSites({ add: known.filter((it) => !keys.has(siteKey(it))).map(listed) });
  }
  writePreference(IS_SHARED, 'true');
  const sites = readShared(list ?? [], known);
  // A new device begins with the newest: the first one is the demo shop.
  const last = sites.find(({ selected }) => selected) ?? sites.at(stored ? 0 : -1);
  if (last?.url) runInAction(() => (currentSite.site = last));
  if (stored || list) showSites(model, sites);
  if (stored) return null;
  return list ? 'device' : 'owner';
}

/** What was asked and loaded for the site before concerns this one no more. */
function makeCurrent(app: App, next: Site) {
  app.api.defaultParameters.clear();
  runInAction(() => {
    currentSite.site = next;
    app.model.designedStore = null;
    openDesign(app);
  });
}

/**
 * Adds a site to the connected ones and works on it from now on. False where it was there already, and is only renewed.
 */
export function connectSite(app: App, added: Site): boolean {
  const { model } = app;
  const key = siteKey(added);
  const others = model.sites.filter((it) => siteKey(it) !== key);
  const isNew = others.length === model.sites.length;
  showSites(model, [...others, added], key);
  makeCurrent(app, added);
  shareSites(model, { add: [listed(added)] }).catch(tellOfFailure(model));
  return isNew;
}

export function selectSite(app: App, chosen: Site): Promise<void> {
  showSites(app.model, [...app.model.sites], siteKey(chosen));
  makeCurrent(app, chosen);
  return loadDesign(app);
}

/** Also ends its session. After the current site the first one that remains is chosen. */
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
  await shareSites(model, { remove: [listed(removed)] }).catch(tellOfFailure(model));
  app.themeStore.forget(key);
  await model.draftStore.deleteDrafts(key);
  if (!model.sites.some(({ url }) => addressKey(url) === addressKey(removed.url))) await forgetSite(removed.url);
}
