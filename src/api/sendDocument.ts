import { withEntry } from '../model/documents/pageLists';
import type { SavedDocument } from '../model/documents/SavedDocument';
import { isSameVersion } from '../model/documents/sameVersion';
import type { Json, JsonMap } from '../model/json';
import { SiteError } from '../platform/SiteError';
import type { App } from './App';
import { assertDesignIsOpen } from './assertDesignIsOpen';
import { loadDocument } from './loadDocument';

/** `refreshed` if nothing was to be saved, and the site had a newer version to show. */
type Outcome = 'saved' | 'conflict' | 'refreshed';

/** How often a version is sent if each time somebody else saves over it in the same moment. */
const MAX_TRIES = 3;

/** WordPress also gives these answers when the saved value was the same before. */
const mayBeRefusal = (answer: unknown) => !answer || Object(answer).success === false;

/** Sends what the site should hold, until it does. */
async function deliver(app: App, document: SavedDocument, wanted: () => Json): Promise<void> {
  for (let tries = 1; ; tries++) {
    const isRefused = await post(app, document, wanted());
    await refresh(app, document);
    if (document.hasConflict || isSameVersion(wanted(), document.site)) return;
    if (isRefused || tries === MAX_TRIES) throw new Error(`The site didn’t take the ${document.name}.`);
  }
}

/** Loads the site's version, for a page with its list. */
export async function refresh(app: App, document: SavedDocument): Promise<void> {
  const list = listOf(app, document);
  await Promise.all([loadDocument(app, document), list && loadDocument(app, list)]);
}

/** Returns whether the site may have refused the version. */
async function post(app: App, document: SavedDocument, sent: Json): Promise<boolean> {
  const { design } = app.model;
  assertDesignIsOpen(app, document);
  const answering = app.api.saveOption(document.kind.option, sent, document.revision);
  const endSave = document.beginSave(sent);
  // If the window is closed now, the next start has to know that the site may hold this version.
  design.storeDraft(document);
  let isTaken = false;
  try {
    isTaken = !mayBeRefusal((await answering).body);
    return !isTaken;
  } catch (error) {
    if (error instanceof SiteError && error.failure === 'overtaken') return false;
    // Names the document, since others may be saved at the same time.
    (error as Error).message = `Saving the ${document.name} failed. ${(error as Error).message}`;
    throw error;
  } finally {
    endSave(isTaken);
  }
}

const listOf = ({ model }: App, { kind }: SavedDocument) => kind.list && model.design.document(kind.list);

/**
 * Brings the document to the site, unless both the owner and somebody else have changed the same: loads what the site
 * holds now, sends it with the owner's changes, and loads it again to see whether they arrived.
 */
export async function sendDocument(app: App, document: SavedDocument): Promise<Outcome> {
  const hadChanges = app.model.design.hasChanges(document.kind);
  const isNew = await loadDocument(app, document);
  if (isNew && !hadChanges) return 'refreshed';
  if (!document.hasConflict) await deliver(app, document, document.wanted());
  if (document.hasConflict) return 'conflict';
  await sendEntry(app, document);
  return 'saved';
}

/** Updates the page's entry in the site's list of pages, by which the app finds the page. */
async function sendEntry(app: App, page: SavedDocument): Promise<void> {
  const { design } = app.model;
  const list = listOf(app, page);
  // The owner may have deleted the page during its save.
  if (!list || !design.isListed(page.kind)) return;
  design.updateEntry(page.kind);
  const wanted = () => withEntry(list.site, list.kind.entryOf!(page.site as JsonMap), list.own);
  if (!isSameVersion(wanted(), list.site)) await deliver(app, list, wanted);
}
