import { site } from '../model/site';
import { connectSites } from '../platform/siteAccess';
import type { App } from './App';
import { connectSite } from './sites';

/** Gives an owner who has connected nothing yet a shop to try everything on, publishing included. */
export async function connectDemoShop(app: App) {
  const { demoShop, demoPassword } = app.services;
  if (!demoShop) return;
  connectSite(app, site.make({ name: 'Demo Shop', url: demoShop }));
  await connectSites([demoShop]);
  // Without a login it can still be looked at.
  await app.api.postForm('login', { username: 'demo', password: demoPassword }).catch(() => {});
}
