import { runInAction } from 'mobx';
import type { AppModel } from '../model/AppModel';
import { currentSite } from '../model/currentSite';
import { list } from '../model/fields';
import { jsonText } from '../model/json';
import { type Site, site } from '../model/site';
import { failed } from '../model/statusMessage';
import { readPreference, writePreference } from '../platform/preferences';
import { forgetSite } from '../platform/siteAccess';
import type { App } from './App';
import { loadDesign } from './loadDesign';

const PREFERENCE = 'accounts';
const sites = list(site);

/** One shop may be connected twice, as two platforms. */
export const siteKey = ({ type, url }: Site) => `${type} ${url}`;

/** Null at the very first start. */
function storedSites(): Site[] | null {
  const stored = readPreference(PREFERENCE);
  if (stored === null) return null;
  try {
    // "0" stands for no sites.
    return sites.read(JSON.parse(stored) || []);
  } catch {
    return [];
  }
}

/** Makes the site that was chosen last the current one. False at the very first start. */
export function restoreSites(model: AppModel): boolean {
  const stored = storedSites();
  const last = stored?.find(({ selected }) => selected) ?? stored?.[0];
  runInAction(() => {
    model.sites = stored ?? [];
    if (last?.url) currentSite.site = last;
  });
  return stored !== null;
}

/** Starts from what is stored, since another window may have changed it. */
function changeSites(model: AppModel, change: (stored: Site[]) => Site[], wanted = siteKey(currentSite.site)) {
  const changed = change(storedSites() ?? []);
  for (const each of changed) each.selected = siteKey(each) === wanted;
  const isKept = writePreference(PREFERENCE, jsonText(sites.write(changed) ?? []));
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
    model.forgetDesign();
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
  if (!model.sites.some(({ url }) => url === removed.url)) await forgetSite(removed.url);
}
