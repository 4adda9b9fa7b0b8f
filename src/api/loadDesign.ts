import { currentSite } from '../model/currentSite';
import type { Design } from '../model/documents/Design';
import { documentKinds } from '../model/documents/documentKinds';
import { type Json, jsonText } from '../model/json';
import { succeeded } from '../model/statusMessage';
import { shopData, storeBootstrap } from '../model/storeBootstrap';
import type { App } from './App';
import { dedupeRequest } from './dedupeRequest';
import { moveSite } from './sites';
import { loggedOut, notFromPlugin } from './UnexpectedAnswer';
import { keepApp, openDesign } from './whoseApp';
import { problemText, withProgress } from './withProgress';

const keys = Object.entries(storeBootstrap.fields).map(([name, { key }]: [string, { key?: string }]) => key ?? name);

/**
 * Whether an answer holds a design. Sites may refuse with an object, too: read as a design it would be empty, and
 * publishing it would empty the app.
 */
const tellsOfDesign = (answer: unknown) => keys.some((key) => key in Object(answer));

/** After PHP has printed a notice, the site can't set cookies. */
const FORGOTTEN = 'The site didn’t keep your login. Notices that its plug-ins print can be the reason.';

const whenAborted = (signal: AbortSignal) =>
  new Promise<never>((_, reject) => signal.addEventListener('abort', () => reject(signal.reason)));

/** Takes over the documents that have come with the design, and tells of those that can't be read. */
function receiveDocuments(design: Design, answer: unknown, askedAt: number): string[] {
  const theme = design.document(documentKinds.theme);
  const shownTheme = theme.isLoaded ? null : theme.write();
  const push = design.document(documentKinds.pushSettings(currentSite.site.type));
  const problems = [design.homePage, design.appSettings, theme, push].flatMap((document) => {
    const { option, keyInDesign = option, name } = document.kind;
    try {
      design.receive(document, Object(answer)[keyInDesign], askedAt);
      return [];
    } catch (error) {
      return [`The ${name} can’t be read. ${problemText(error)}`];
    }
  });
  // The owner may have made a theme before connecting the shop.
  if (shownTheme && !theme.isDirty && !Object(theme.site).flexLight) theme.replace(shownTheme);
  design.detectChanges();
  return problems;
}

/** Loads the current site's design, and drops the answer if another design is opened meanwhile. */
export async function loadDesign(app: App): Promise<void> {
  const { model, api } = app;
  openDesign(app);
  const { design } = model;
  const signal = model.beginLoad();
  const { user } = model.shopData;
  const load = async () => {
    await design.draftsLoaded;
    const askedAt = performance.now();
    const answering = api.designDetails();
    const login = api.login();
    const { place, body: answer } = await answering;
    signal.throwIfAborted();
    if (!tellsOfDesign(answer)) throw notFromPlugin();
    if (place !== currentSite.url) {
      await moveSite(app, place, !jsonText(answer as Json).includes(currentSite.url));
      return void loadDesign(app).then(() => {
        const text = `The shop has moved to ${place}, and your changes with it.`;
        const afterLogin = model.shopData.user.id === 0 ? () => {} : undefined;
        if (model.design.homePage.isLoaded) model.statusSubject.send({ ...succeeded(text), afterLogin });
      });
    }
    const shop = shopData.read(answer);
    // After a logout meanwhile, this may still be the design of a vendor who was logged in.
    if (model.shopData.user !== user) return void loadDesign(app);
    const isForgotten = user.id > 0 && shop.user.id === 0;
    // Whoever was designing a vendor's app is asked to log in. The shop's own design isn't theirs.
    if (design.vendor && shop.user.id === 0) throw isForgotten ? new Error(FORGOTTEN) : loggedOut();
    openDesign(app, { user: shop.user });
    // Only this answer tells whether the user is a vendor. Vendors have their own design, which is loaded instead.
    if (model.design !== design) return void loadDesign(app);
    api.checkedLogin = login;
    model.shopData = shop;
    // The categories came with the design, which pickers would otherwise load again for them.
    void dedupeRequest(app, 'categories', async () => {}, Number.POSITIVE_INFINITY);
    keepApp(model);
    const problems = receiveDocuments(design, answer, askedAt);
    if (isForgotten) problems.push(FORGOTTEN);
    // Reports unreadable documents only after loading the others, which can be edited all the same.
    if (problems.length > 0) throw new Error(problems.join(' '));
  };
  await withProgress(model, 'Please Wait Loading...', () =>
    Promise.race([load(), whenAborted(signal)]).catch((error) => {
      if (!signal.aborted && !design.homePage.isLoaded) model.designProblem = error;
      throw error;
    }),
  );
}
