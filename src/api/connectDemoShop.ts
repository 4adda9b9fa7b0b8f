import { currentSite } from '../model/currentSite';
import { site } from '../model/site';
import { connectSites } from '../platform/siteAccess';
import type { App } from './App';
import { connectSite, type Newcomer } from './sites';

/** Gives a new owner a shop to try everything on, and logs each of their devices in to it. */
export async function connectDemoShop(app: App, newcomer: Newcomer) {
  const { demoShop, demoPassword } = app.services;
  if (!demoShop) return;
  if (newcomer === 'owner') connectSite(app, site.make({ name: 'Demo Shop', url: demoShop }));
  if (currentSite.url !== demoShop) return;
  await connectSites([demoShop]);
  // The demo shop can be looked at without a login, too.
  await app.api.postForm('login', { username: 'demo', password: demoPassword }).catch(() => {});
}
