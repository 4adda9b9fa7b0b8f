import { currentSite } from '../model/currentSite';
import { type Customer, customer } from '../model/storeData';
import { htmlToPlainText } from '../platform/htmlToPlainText';
import { endSession } from '../platform/siteAccess';
import type { App } from './App';
import { loadDesign } from './loadDesign';
import { UnexpectedAnswer } from './UnexpectedAnswer';
import { ValidationError } from './ValidationError';
import { openDesign, vendorRoles } from './whoseApp';
import { withProgress } from './withProgress';

export interface Credentials {
  username: string;
  password: string;
}

export const neededRole = 'Login as administrator or editor or vendor';

/** WordPress's explanation, without "Error:" at its beginning and the link to the page for lost passwords. */
const wordsIn = (explanation: string) =>
  htmlToPlainText(explanation.replace(/^<strong>[^<]*:\s*<\/strong>:?|<a\b.*?<\/a>/gis, '')).trim();

function problemIn({ code, explanation }: UnexpectedAnswer): ValidationError {
  const field = /user|email/.test(String(code)) ? 'username' : 'password';
  return new ValidationError({ [field]: wordsIn(explanation) || 'The username or the password is wrong.' });
}

async function designerWith({ api }: App, credentials: Credentials): Promise<Customer> {
  const { url } = currentSite;
  const answer = await api.postForm('login', { ...credentials }).catch((error) => {
    if (!(error instanceof UnexpectedAnswer)) throw error;
    if (error.status === 200 || error.status === 400) throw problemIn(error);
    // Throws a plain error: with an `UnexpectedAnswer`, the message on screen would offer a login.
    throw new Error(error.message);
  });
  const user = customer.read(answer);
  if (!['administrator', 'editor', ...vendorRoles].includes(user.role ?? '')) {
    await endSession(url);
    throw new ValidationError({ username: neededRole });
  }
  return user;
}

/** Rejects with a `ValidationError` if the form is wrong. False after another failure, of which the owner was told. */
export async function logIn(app: App, credentials: Credentials): Promise<boolean> {
  const { username, password } = credentials;
  if (!username || !password) {
    throw new ValidationError({
      username: username ? '' : 'Please enter username',
      password: password ? '' : 'Please enter password',
    });
  }
  const { site } = currentSite;
  const user = await withProgress(app.model, `Login as ${username}`, () => designerWith(app, credentials));
  if (!user || site !== currentSite.site) return false;
  openDesign(app, { user });
  app.model.shopData.user = user;
  void loadDesign(app);
  return true;
}
