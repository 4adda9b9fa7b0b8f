import { runInAction } from 'mobx';
import type { AppModel } from '../model/AppModel';
import { currentSite } from '../model/currentSite';
import { type Json, jsonText } from '../model/json';
import { type Site, site, siteKey } from '../model/site';
import { failed } from '../model/statusMessage';
import { readPreference, writePreference } from '../platform/preferences';
import { forgetSite } from '../platform/siteAccess';
import type { App } from './App';
import { loadDesign } from './loadDesign';

const PREFERENCE = 'accounts';

interface StoredSites {
  sites: Site[];
  /** What can't be read stays as it is, for a newer version or a hand. */
  others: Json[];
}

/** Null at the very first start. */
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

/** Makes the site that was chosen last the current one. False at the very first start. */
export function restoreSites(model: AppModel): boolean {
  const stored = storedSites();
  const last = stored?.sites.find(({ selected }) => selected) ?? stored?.sites[0];
  runInAction(() => {
    model.sites = stored?.sites ?? [];
    if (last?.url) currentSite.site = last;
  });
  return stored !== null;
}

/** Starts from what is stored, since another window may have changed it. */
function changeSites(model: AppModel, change: (stored: Site[]) => Site[], wanted = siteKey(currentSite.site)) {
  const { sites, others } = storedSites() ?? { sites: [], others: [] };
  const changed = change(sites);
  for (const each of changed) each.selected = siteKey(each) === wanted;
  const isKept = writePreference(PREFERENCE, jsonText([...changed.map((it) => site.write(it)), ...others]));
  if (!isKept)
    model.statusSubject.send(failed('This browser keeps no data, so your sites last until this page closes.'));
  runInAction(() => {
    model.sites = changed;
  });
}

/** What was asked and loaded for the site before concerns this one no more. */
function makeCurrent({ model, api }: App, next: Site) {
  api.defaultParameters.clear();
  runInAction(() => {
    currentSite.site = next;
    model.designedStore = null;
    model.openDesign(api.vendor);
  });
}

/** Adds a site to the connected ones, or renews it there, and works on it from now on. */
export function connectSite(app: App, added: Site) {
  const key = siteKey(added);
  changeSites(app.model, (stored) => [...stored.filter((it) => siteKey(it) !== key), added], key);
  makeCurrent(app, added);
}

export function selectSite(app: App, chosen: Site): Promise<void> {
  changeSites(app.model, (stored) => stored, siteKey(chosen));
  makeCurrent(app, chosen);
  return loadDesign(app);
}

/** Also ends its session. After the current site the first one that remains is chosen. */
export async function removeSite(app: App, removed: Site): Promise<void> {
  const { model } = app;
  const key = siteKey(removed);
  changeSites(model, (stored) => stored.filter((it) => siteKey(it) !== key));
  if (siteKey(currentSite.site) === key) {
    const [next] = model.sites;
    if (next) void selectSite(app, next);
    else makeCurrent(app, site.make());
  }
  await model.changes.forget(key);
  if (!model.sites.some(({ url }) => url === removed.url)) await forgetSite(removed.url);
}
