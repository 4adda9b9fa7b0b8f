import { isSameVersion, mergeVersions, type Resolution, withEntry } from '../model/documents/mergeVersions';
import type { DocumentKind, SavedDocument } from '../model/documents/SavedDocument';
import type { Json, JsonMap } from '../model/json';
import { saved, succeeded } from '../model/statusMessage';
import { SiteError } from '../platform/SiteError';
import { type Themed, withOwnTheme } from '../theme_store/ownTheme';
import type { App } from './App';
import { assertDesignIsOpen } from './assertDesignIsOpen';
import { loadDocument } from './loadDocument';
import { withProgress } from './withProgress';

/** Asks the owner which version of a document stays, theirs or the site's newer one. Undefined keeps the conflict. */
export type ResolveConflict = (document: SavedDocument) => Promise<Resolution | undefined>;

type Outcome = 'saved' | 'conflict' | 'refreshed';

/** How often a version is sent that the site doesn't hold afterwards, for example because a colleague has saved. */
const MAX_TRIES = 3;

/** WordPress also gives these answers when the saved value was the same before. */
const mayBeRefusal = (answer: unknown) => !answer || Object(answer).success === false;

/** Sends what `next` returns, until that is null because the site holds everything. */
async function sendAll(app: App, document: SavedDocument, next: () => Json | null): Promise<void> {
  const before = document.site;
  for (let tries = 1; ; tries++) {
    const sent = next();
    if (sent === null) return;
    if (tries > MAX_TRIES) throw new Error(`The site didn’t take the ${document.name}.`);
    // A site that has taken something, but never all of it, stores the version in its own way.
    const isLastTry = tries === MAX_TRIES && !isSameVersion(document.site, before);
    const isTaken = await post(app, document, sent, isLastTry);
    await loadDocument(app, document);
    if (isTaken && isLastTry) return;
  }
}

/** Returns whether the site says that it has taken the version. */
async function post(app: App, document: SavedDocument, sent: Json, isLastTry: boolean): Promise<boolean> {
  assertDesignIsOpen(app, document);
  const answering = app.api.saveOption(document.kind.option, sent, document.revision);
  document.beginSave(sent);
  // If the window is closed now, the next start has to know that the site may hold this version.
  app.model.design.storeDraft(document);
  let isTaken = false;
  try {
    isTaken = !mayBeRefusal((await answering).body);
  } catch (error) {
    if (!(error instanceof SiteError && error.failure === 'overtaken')) {
      // Names the document, since others may be saved at the same time.
      (error as Error).message = `Saving the ${document.name} failed. ${(error as Error).message}`;
      throw error;
    }
  } finally {
    document.endSave(isTaken ? sent : undefined, isLastTry);
  }
  return isTaken;
}

/** Whether the site took a version in place of the one `before`, even if others have changed it since. */
function holds(site: Json, sent: Json, before: Json): boolean {
  return isSameVersion(mergeVersions({ own: sent, site, bases: [before], resolution: 'site' }), site);
}

async function send(app: App, document: SavedDocument): Promise<Outcome> {
  if (!document.isLoaded) throw new Error(`Nothing was saved, since the ${document.name} didn’t load.`);
  const { design } = app.model;
  // Another person may have deleted the page.
  if (document.kind.listed) design.keepListed(document.kind.option, document.write());
  const wasDirty = document.isDirty;
  const isNew = await loadDocument(app, document);
  if (isNew && !wasDirty) return 'refreshed';
  // The site's list mustn't name a page that the site doesn't have.
  for (const kind of design.newPagesIn(document)) {
    const page = design.document(withOwnTheme(kind as DocumentKind<Themed>, app.themeStore)) as SavedDocument;
    if (!page.isLoaded) await loadDocument(app, page);
    await send(app, page);
  }
  let [sent, before]: Json[] = [];
  await sendAll(app, document, () => {
    const { site, hasConflict } = document;
    if (hasConflict || (sent !== undefined && holds(site, sent, before!))) return null;
    before = site;
    sent = document.write();
    return sent;
  });
  if (document.hasConflict) return 'conflict';
  if (document.kind.listed) await sendEntry(app, design.document(document.kind.listed.in), document);
  return 'saved';
}

/** Updates the page's entry in the site's list of pages, by which the app finds the page. */
async function sendEntry(app: App, list: SavedDocument, page: SavedDocument): Promise<void> {
  const { design } = app.model;
  const written = page.site as JsonMap;
  const entry = Object.fromEntries(page.kind.listed!.keys.map((key) => [key, written[key]!]));
  await loadDocument(app, list);
  // The owner may have deleted the page during its save.
  if (!design.isListed(page.kind.option)) return;
  await sendAll(app, list, () => {
    const next = withEntry(list.site as JsonMap[], list.write() as JsonMap[], entry);
    return isSameVersion(next, list.site) ? null : next;
  });
  page.setListed(true);
  design.storeDraft(page);
}

/** Saves a document on the site. False if the site doesn't hold it afterwards; the owner has been told why. */
export function saveDocument<Content>(app: App, document: SavedDocument<Content>, resolveConflict: ResolveConflict) {
  const { model } = app;
  const { design, statusSubject } = model;
  return design.enqueueSave(document, async () => {
    design.detectChanges();
    for (;;) {
      const outcome = await withProgress(model, 'Updating', () => send(app, document));
      if (outcome === 'saved') {
        design.detectChanges();
        statusSubject.send(saved(document.kind.savedMessage ?? 'Saved', design.unsavedNames));
      }
      if (outcome === 'refreshed')
        statusSubject.send(succeeded(`Here is the newest version of the ${document.name}. It was saved elsewhere.`));
      if (outcome !== 'conflict') return outcome === 'saved';
      const resolution = await resolveConflict(document);
      if (!resolution) return false;
      document.merge(resolution);
      if (document.isDirty) continue;
      await design.discardChanges(document);
      return false;
    }
  });
}
