import { runInAction } from 'mobx';
import type { AppModel } from '../model/AppModel';
import { currentSite } from '../model/currentSite';
import { type Json, jsonText } from '../model/json';
import { type Site, site, siteKey } from '../model/site';
import { failed } from '../model/statusMessage';
import { readPreference, writePreference } from '../platform/preferences';
import { type FormerPlace, type ListChange, type ListedSite, sharedSites } from '../platform/siteAccess';
import type { App } from './App';
import { lastApp, openDesign } from './whoseApp';

const PREFERENCE = 'accounts';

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
export const sharedDetails = ({ id, name, url, description, logo, type }: Site) => ({
  id,
  name,
  url,
  description,
  logo,
  type,
});

/** Adds what only this device knows to the shared entries. Leaves out those that only a newer version can read. */
const readShared = (list: ListedSite[], known: readonly Site[]): Site[] =>
  list.flatMap((entry) => {
    const knownAs = (key?: string) => known.find((it) => siteKey(it) === key);
    const own = knownAs(siteKey(entry)) ?? knownAs(entry.movedFrom?.key);
    try {
      return site.read({ ...(own && site.write(own)), ...entry });
    } catch {
      return [];
    }
  });

/** Shows these sites and marks the selected one. Stores them on this device, with the shops' API keys. */
export function showSites(model: AppModel, sites: Site[], wanted = siteKey(currentSite.site)) {
  for (const each of sites) each.selected = siteKey(each) === wanted;
  const others = storedSites()?.others ?? [];
  writePreference(PREFERENCE, jsonText([...sites.map((it) => site.write(it)), ...others]));
  runInAction(() => {
    model.sites = sites;
  });
}

/** Lets unsaved changes follow their site to its new address. */
async function moveDrafts({ draftStore }: AppModel, { key, replaced }: FormerPlace, next: ListedSite): Promise<void> {
  if (key === siteKey(next)) return;
  for (const [[, vendor, option, window], draft] of await draftStore.all(key)) {
    const moved = replaced ? JSON.parse(JSON.stringify(draft).replaceAll(replaced, next.url)) : draft;
    // The last part of the key names a window. A name of its own replaces no draft that is there already.
    await draftStore.putAll([[[siteKey(next), vendor, option, `${window} ${key}`], moved]]);
  }
  await draftStore.deleteDrafts(key);
}

let changes = 0;

/** Sends a change to the list that all windows and devices share, and shows the list that comes back. */
export async function shareSites(model: AppModel, change?: ListChange): Promise<void> {
  const turn = ++changes;
  const shared = await sharedSites(change);
  // Drops the answer if there was a later change, whose answer includes this one.
  if (shared && turn === changes) showSites(model, readShared(shared, model.sites));
}

export const tellOfFailure =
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
  // A host with a new data folder gets the sites of the first browser that knows any.
  const list = shared ?? (stored && (await sharedSites({ add: known.map(sharedDetails) })));
  // Another device may have noticed first that a site has moved.
  for (const entry of list ?? []) {
    const { movedFrom } = entry;
    if (movedFrom && !list!.some((it) => siteKey(it) === movedFrom.key)) await moveDrafts(model, movedFrom, entry);
  }
  const sites = readShared(list ?? [], known);
  // A new device starts with the newest site, since the oldest one is the demo shop.
  const last = sites.find(({ selected }) => selected) ?? sites.at(stored ? 0 : -1);
  if (last?.url) runInAction(() => (currentSite.site = last));
  if (stored || list) showSites(model, sites);
  if (stored) return null;
  return list ? 'device' : 'owner';
}

/** Switches to another site: to the vendor's own app if a vendor was last logged in there, else to the shop's. */
export function makeCurrent(app: App, next: Site) {
  runInAction(() => {
    currentSite.site = next;
    openDesign(app, { ...lastApp(), store: null });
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

/**
 * Gives the current site its new address. Its themes and unsaved changes move along. `isReplaced` says whether the site
 * has replaced its old address in the design.
 */
export async function moveSite({ model, themeStore }: App, url: string, isReplaced: boolean): Promise<void> {
  const before = currentSite.site;
  const movedFrom = { key: siteKey(before), replaced: isReplaced ? before.url : undefined };
  const moved = site.read({ ...site.write(before), url });
  const key = siteKey(moved);
  model.design.detectChanges();
  await moveDrafts(model, movedFrom, moved);
  if (key !== movedFrom.key) themeStore.move(movedFrom.key, key);
  const others = model.sites.filter((it) => ![movedFrom.key, key].includes(siteKey(it)));
  runInAction(() => (currentSite.site = moved));
  showSites(model, [...others, moved]);
  const change = { remove: [sharedDetails(before)], add: [{ ...sharedDetails(moved), movedFrom }] };
  await shareSites(model, change).catch(tellOfFailure(model));
}
