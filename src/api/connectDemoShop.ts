import { currentSite } from '../model/currentSite';
import { site } from '../model/site';
import { connectSites } from '../platform/siteAccess';
import type { App } from './App';
import { connectSite, type Newcomer } from './sites';

/** Gives a new owner a shop to try everything on, publishing included, also on the devices that come later. */
export async function connectDemoShop(app: App, newcomer: Newcomer) {
  const { demoShop, demoPassword } = app.services;
  if (!demoShop) return;
  if (newcomer === 'owner') connectSite(app, site.make({ name: 'Demo Shop', url: demoShop }));
  if (currentSite.url !== demoShop) return;
  await connectSites([demoShop]);
  // Without a login it can still be looked at.
  await app.api.postForm('login', { username: 'demo', password: demoPassword }).catch(() => {});
}
