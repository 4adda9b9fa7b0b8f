import { currentSite } from '../model/currentSite';
import { addressKey, type Site, site, siteKey } from '../model/site';
import { forgetSite } from '../platform/siteAccess';
import type { App } from './App';
import { loadDesign } from './loadDesign';
import { makeCurrent, sharedDetails, shareSites, showSites, tellOfFailure } from './sites';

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
