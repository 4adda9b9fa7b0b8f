import { isSameVersion, type Resolution, withEntry } from '../model/documents/mergeVersions';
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

/** How often a version is sent if each time somebody else saves over it in the same moment. */
const MAX_TRIES = 3;

/** WordPress also gives these answers when the saved value was the same before. */
const mayBeRefusal = (answer: unknown) => !answer || Object(answer).success === false;

/** Sends what the site should hold, until it does. */
async function deliver(app: App, document: SavedDocument, wanted: () => Json): Promise<void> {
  const list = listOf(app, document);
  for (let tries = 1; ; tries++) {
    const isRefused = await post(app, document, wanted());
    await Promise.all([loadDocument(app, document), list && loadDocument(app, list)]);
    if (document.hasConflict || isSameVersion(wanted(), document.site)) return;
    if (isRefused || tries === MAX_TRIES) throw new Error(`The site didn’t take the ${document.name}.`);
  }
}

/** Returns whether the site may have refused the version. */
async function post(app: App, document: SavedDocument, sent: Json): Promise<boolean> {
  assertDesignIsOpen(app, document);
  const answering = app.api.saveOption(document.kind.option, sent, document.revision);
  document.beginSave(sent);
  // If the window is closed now, the next start has to know that the site may hold this version.
  app.model.design.storeDraft(document);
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
    document.endSave(isTaken);
  }
}

const listOf = ({ model }: App, { kind }: SavedDocument) => kind.list && model.design.document(kind.list);

async function send(app: App, document: SavedDocument): Promise<Outcome> {
  if (!document.isLoaded) throw new Error(`Nothing was saved, since the ${document.name} didn’t load.`);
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
  const { option } = page.kind;
  const list = listOf(app, page);
  // The owner may have deleted the page during its save.
  if (!list || !design.isListed(option)) return;
  design.updateEntry(option);
  const wanted = () => withEntry(list.site, list.kind.entryOf!(page.site as JsonMap), list.own);
  if (!isSameVersion(wanted(), list.site)) await deliver(app, list, wanted);
}

/** The unsaved pages in a list. They are saved first, so that the site's list names no page without content. */
async function pagesToSaveWith(app: App, { kind }: SavedDocument): Promise<SavedDocument[]> {
  const { design } = app.model;
  const kinds = design.kindsToSave.filter(({ list }) => list && list.option === kind.option) as DocumentKind<Themed>[];
  const pages = kinds.map((page) => design.document(withOwnTheme(page, app.themeStore)) as SavedDocument);
  await Promise.all(pages.map((page) => page.isLoaded || loadDocument(app, page)));
  return pages;
}

/** Saves a document on the site. False if the site doesn't hold it afterwards; the owner has been told why. */
export function saveDocument<Content>(app: App, document: SavedDocument<Content>, resolveConflict: ResolveConflict) {
  const { model } = app;
  const { design, statusSubject } = model;
  const { kind } = document;
  design.detectChanges();
  // Another person may have deleted the page.
  if (!design.isListed(kind.option)) design.updateEntry(kind.option);
  const hadChanges = design.hasChanges(kind);
  return design.enqueueSave(document, async () => {
    design.detectChanges();
    const pages = await withProgress(model, 'Updating', () => pagesToSaveWith(app, document));
    if (!pages) return false;
    for (const each of [...pages, document]) {
      // An earlier save may have brought everything to the site.
      if (hadChanges && !design.hasChanges(each.kind)) continue;
      if (!(await save(app, each, resolveConflict))) return false;
    }
    design.detectChanges();
    statusSubject.send(saved(kind.savedMessage ?? 'Saved', design.unsavedNames));
    return true;
  });
}

async function save(app: App, document: SavedDocument, resolveConflict: ResolveConflict): Promise<boolean> {
  const { model } = app;
  for (;;) {
    const outcome = await withProgress(model, 'Updating', () => send(app, document));
    if (outcome === 'refreshed')
      model.statusSubject.send(
        succeeded(`Here is the newest version of the ${document.name}. It was saved elsewhere.`),
      );
    if (outcome !== 'conflict') return outcome === 'saved';
    const resolution = await resolveConflict(document);
    if (!resolution) return false;
    // Others may have saved again while the owner was deciding.
    await loadDocument(app, document).catch(() => {});
    document.merge(resolution);
    if (document.isDirty) continue;
    await model.design.discardChanges(document);
    return false;
  }
}
