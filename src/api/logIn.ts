import { currentSite } from '../model/currentSite';
import { list, optional, text, truth } from '../model/fields';
import { record } from '../model/record';
import { type Customer, customer } from '../model/storeData';
import { endSession } from '../platform/siteAccess';
import type { App } from './App';
import { loadDesign, rememberVendor, vendorRoles } from './loadDesign';
import { UnexpectedAnswer } from './UnexpectedAnswer';
import { withProgress } from './withProgress';

const loginError = record('LoginError', { code: optional(text()), message: optional(text()) });
const loginResponse = record('LoginResponse', { success: optional(truth(false)), data: list(loginError) });

export interface Credentials {
  username: string;
  password: string;
}

/** The site says what was wrong; everybody else must not have to read a status code. */
function refusal(error: unknown): Error {
  if (!(error instanceof UnexpectedAnswer) || error.status !== 400) return error as Error;
  const message = loginResponse.read(error.body).data[0]?.message;
  return new Error(message || 'The username or the password is wrong.');
}

async function designerWith({ api }: App, credentials: Credentials): Promise<Customer> {
  const answer = await api.postForm('login', { ...credentials }).catch((error) => {
    throw refusal(error);
  });
  const user = customer.read(answer);
  if (!['administrator', 'editor', ...vendorRoles].includes(user.role ?? '')) {
    await endSession(currentSite.url);
    throw new Error('Login as administrator or editor or vendor');
  }
  return user;
}

/** False when the site or the user's role didn't allow it; the owner has been told. */
export async function logIn(app: App, credentials: Credentials): Promise<boolean> {
  const user = await withProgress(app.model, `Login as ${credentials.username}`, () => designerWith(app, credentials));
  if (!user) return false;
  app.model.bootstrap.user = user;
  rememberVendor(app.api, user);
  void loadDesign(app);
  return true;
}
