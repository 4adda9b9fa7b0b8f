import { currentSite } from '../model/currentSite';
import { type Customer, customer } from '../model/storeData';
import { endSession } from '../platform/siteAccess';
import type { App } from './App';
import { loadDesign, rememberVendor, vendorRoles } from './loadDesign';
import { UnexpectedAnswer } from './UnexpectedAnswer';
import { withProgress } from './withProgress';

export interface Credentials {
  username: string;
  password: string;
}

async function designerWith({ api }: App, credentials: Credentials): Promise<Customer> {
  const { url } = currentSite;
  const answer = await api.postForm('login', { ...credentials }).catch((error) => {
    if (!(error instanceof UnexpectedAnswer)) throw error;
    const isWrong = error.status === 200 || error.status === 400;
    // Only the words go on: where a site refuses what needs a login, the message offers one.
    throw new Error(isWrong ? error.explanation || 'The username or the password is wrong.' : error.message);
  });
  const user = customer.read(answer);
  if (!['administrator', 'editor', ...vendorRoles].includes(user.role ?? '')) {
    await endSession(url);
    throw new Error('Login as administrator or editor or vendor');
  }
  return user;
}

/** False when the site or the user's role didn't allow it; the owner has been told. */
export async function logIn(app: App, credentials: Credentials): Promise<boolean> {
  const { site } = currentSite;
  const user = await withProgress(app.model, `Login as ${credentials.username}`, () => designerWith(app, credentials));
  if (!user || site !== currentSite.site) return false;
  rememberVendor(app.api, user);
  app.model.openDesign(app.api.vendor);
  app.model.bootstrap.user = user;
  void loadDesign(app);
  return true;
}
