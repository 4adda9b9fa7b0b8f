import { currentSite } from '../model/currentSite';
import { customer } from '../model/storeData';
import { endAllSessions, endSession } from '../platform/siteAccess';
import type { App } from './App';
import { loggedOut } from './UnexpectedAnswer';
import { openDesign } from './whoseApp';
import { withProgress } from './withProgress';

async function endWith(app: App, end: () => Promise<void>) {
  const { model } = app;
  const { site } = currentSite;
  const isEnded = await withProgress(model, 'Please wait..', async () => {
    await end();
    return true;
  });
  if (!isEnded || site !== currentSite.site) return;
  const { vendor } = model.design;
  if (vendor) {
    // A vendor's design waits for its login, as at a start.
    model.openDesign(vendor, true);
    model.designProblem = loggedOut();
  } else {
    openDesign(app, { user: customer.make() });
    model.shopData.user = customer.make();
  }
}

/** Ends the session in the host even if the site doesn't answer. */
export function logOut(app: App): Promise<void> {
  const { url } = currentSite;
  return endWith(app, async () => {
    await app.api.postForm('logout').catch(() => {});
    await endSession(url);
  });
}

export const logOutEverywhere = (app: App): Promise<void> => endWith(app, endAllSessions);
