import type { SavedDocument } from '../model/documents/SavedDocument';
import { isSameVersion } from '../model/documents/sameVersion';
import type { Json } from '../model/json';
import { SiteError } from '../platform/SiteError';
import type { App } from './App';
import { loadDocument } from './loadDocument';
import { assertDesignIsOpen } from './whoseApp';
import { withProgress } from './withProgress';

/** How often a version is sent if each time somebody else saves over it in the same moment. */
const MAX_TRIES = 3;

/** Milliseconds in which a colleague who saves at the same time is done, on a site that answers at once. */
const PATIENCE = 2000;

const wait = (delay: number) => new Promise((done) => setTimeout(done, delay));

/** WordPress also gives these answers when the saved value was the same before. */
const mayBeRefusal = (answer: unknown) => !answer || Object(answer).success === false;

/**
 * Sends what the site should hold until it is there. `wanted` tells that at any time, with what others have changed
 * since.
 */
async function deliver(app: App, document: SavedDocument, wanted: () => Json, tries = MAX_TRIES): Promise<void> {
  for (let left = tries; left > 0; left--) {
    const { askedAt } = document;
    const sent = wanted();
    if (await post(app, document, sent)) {
      // A colleague's save takes about as long as this one.
      const delay = PATIENCE + 2 * (performance.now() - askedAt);
      // From here on, only a colleague who didn't know of `sent` is to be corrected.
      return void lookAgain(app, document, document.wanted(sent), delay, left - 1);
    }
    await loadDocument(app, document);
    if (isThere(document, wanted)) return;
  }
  throw new Error(`The site didn’t take the ${document.name}.`);
}

const isThere = (document: SavedDocument, wanted: () => Json) =>
  document.hasConflict || isSameVersion(wanted(), document.site);

/**
 * After `delay`, brings what was saved to the site again if a colleague has saved over it in the same moment. This ends
 * when the owner saves again, closes the window or opens another design.
 */
async function lookAgain(app: App, document: SavedDocument, wanted: () => Json, delay: number, tries: number) {
  const { design } = app.model;
  const { replaced } = document;
  // By the time of day, which goes on while a phone sleeps. A look takes time, too, and may fail a few times.
  const end = Date.now() + 2 * delay + PATIENCE;
  const isOver = () => document.replaced !== replaced || app.model.design !== design || Date.now() > end;
  const look = () =>
    loadDocument(app, document).then(
      // During a save, no answer counts.
      () => Number.isFinite(document.askedAt),
      () => false,
    );
  const deliverAgain = async () => {
    await loadDocument(app, document);
    if (!isThere(document, wanted)) await deliver(app, document, wanted, tries);
  };
  await wait(delay);
  while (!isOver() && !(await look())) await wait(PATIENCE / 2);
  if (!isOver() && !isThere(document, wanted))
    await design.enqueueSave(document, () => withProgress(app.model, 'Updating', deliverAgain));
  if (document.replaced === replaced) document.replaced = [];
}

/** Returns whether the site has taken the version. */
async function post(app: App, document: SavedDocument, sent: Json): Promise<boolean> {
  const { design } = app.model;
  assertDesignIsOpen(app, document);
  const answering = app.api.saveOption(document.kind.option, sent, document.revision, design.vendor);
  const endSave = document.beginSave(sent);
  // If the window is closed now, the next start has to know that the site may hold this version.
  design.storeDraft(document);
  let isTaken = false;
  try {
    isTaken = !mayBeRefusal(await answering);
    return isTaken;
  } catch (error) {
    if (error instanceof SiteError && error.failure === 'overtaken') return false;
    // Names the document, since others may be saved at the same time.
    (error as Error).message = `Saving the ${document.name} failed. ${(error as Error).message}`;
    throw error;
  } finally {
    endSave(isTaken);
    design.storeDraft(document);
  }
}

/**
 * Brings the document to the site, unless both the owner and somebody else have changed the same: loads what the site
 * holds now, and sends it with the owner's changes. `lookAgain` sees to it that they stay there. False if nothing was to
 * be saved, and the site had a newer version to show.
 */
export async function sendDocument(app: App, document: SavedDocument): Promise<boolean> {
  const hadChanges = app.model.design.hasChanges(document.kind);
  const isNew = await loadDocument(app, document);
  if (isNew && !hadChanges) return false;
  if (!document.hasConflict) await deliver(app, document, document.wanted());
  // A page has a theme of its own from its first save on, also if that save was never answered.
  if (!document.hasConflict) document.write('saved');
  return true;
}

/**
 * Like `sendDocument`, for a list of pages. It tells of each page what the site holds, since the app finds them by it.
 * With a `page`, nothing else that was changed in the list is sent.
 */
export async function sendList(app: App, list: SavedDocument, page?: SavedDocument): Promise<boolean> {
  const { design } = app.model;
  const isNew = await loadDocument(app, list);
  const changed = page ? () => list.site : list.wanted();
  const pages = () => (page ? [page] : design.lists.unlistedPages([list]).map((kind) => design.document(kind)));
  const wanted = () => design.lists.withSaved(changed(), list, pages());
  if (isThere(list, wanted)) return !isNew;
  await deliver(app, list, wanted);
  return true;
}
