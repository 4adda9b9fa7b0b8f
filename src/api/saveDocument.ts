import type { DocumentKind } from '../model/documents/DocumentKind';
import type { Resolution } from '../model/documents/mergeVersions';
import type { SavedDocument } from '../model/documents/SavedDocument';
import { chosen, type StatusMessage, saved, succeeded } from '../model/statusMessage';
import { type Themed, withOwnTheme } from '../theme_store/ownTheme';
import type { App } from './App';
import { loadDocument } from './loadDocument';
import { contestedIn, refresh, sendDocument } from './sendDocument';
import { needsLogin } from './UnexpectedAnswer';
import { withProgress } from './withProgress';

/** Asks the owner whose version of the contested things stays: theirs or the newer one. Undefined keeps the conflict. */
export type ResolveConflict = (document: SavedDocument) => Promise<Resolution | undefined>;

/**
 * The document and, for a list, its unsaved pages. They are saved first, so that the site's list names no page without
 * content.
 */
async function withItsPages(app: App, document: SavedDocument): Promise<SavedDocument[]> {
  const { design, designProblem } = app.model;
  if (needsLogin(designProblem)) throw designProblem;
  if (!document.isLoaded) throw new Error(`Nothing was saved, since the ${document.name} didn’t load.`);
  const kinds = design.kindsToSave.filter(({ list }) => list?.option === document.kind.option);
  const pages = kinds.map(
    (kind) => design.document(withOwnTheme(kind as DocumentKind<Themed>, app.themeStore)) as SavedDocument,
  );
  await Promise.all(pages.map((page) => page.isLoaded || loadDocument(app, page)));
  // What becomes of a contested list decides whether its pages stay.
  return document.hasConflict ? [document, ...pages] : [...pages, document];
}

/** Lets the owner end a conflict. Undefined if they go back. */
async function endConflict(
  app: App,
  document: SavedDocument,
  resolveConflict: ResolveConflict,
): Promise<StatusMessage | undefined> {
  const { design, statusSubject } = app.model;
  const { contested } = document;
  const resolution = await resolveConflict(document);
  if (!resolution) return undefined;
  // Others may have saved again while the owner was deciding.
  await refresh(app, document).catch(() => {});
  const choice = chosen(resolution, contested, document.resolve(resolution));
  design.storeDraft(document);
  statusSubject.send(choice);
  return choice;
}

/**
 * Saves a document on the site, a list with its pages. False if that failed; the owner has been told why. If it needs a
 * login, `retry` is called after that.
 */
export async function saveDocument<Content>(
  app: App,
  document: SavedDocument<Content>,
  resolveConflict: ResolveConflict,
  // What hadn't loaded before the login was never changed.
  retry: () => unknown = () => document.isLoaded && saveDocument(app, document, resolveConflict),
): Promise<boolean> {
  const { model } = app;
  const { design, statusSubject } = model;
  const { kind } = document;
  let choice: StatusMessage | undefined;

  const save = async (each: SavedDocument): Promise<boolean> => {
    const outcome = await withProgress(model, 'Updating', () => sendDocument(app, each), retry);
    if (outcome === 'refreshed')
      statusSubject.send(succeeded(`Here is the newest version of the ${each.name}. It was saved elsewhere.`));
    if (outcome !== 'conflict') return outcome === 'saved';
    choice = await endConflict(app, contestedIn(app, each)!, resolveConflict);
    if (!choice) return false;
    design.lists.update(each);
    return design.hasChanges(each.kind) ? save(each) : each !== document;
  };

  design.detectChanges();
  // Another person may have deleted the page.
  if (!design.lists.has(kind)) design.lists.update(document);
  const hadChanges = design.hasChangesWithin(kind);
  const isSaved = await design.enqueueSave(document, async () => {
    design.detectChanges();
    const documents = await withProgress(model, 'Updating', () => withItsPages(app, document), retry);
    for (const each of documents ?? []) {
      // An earlier save may have brought everything to the site.
      if (hadChanges && !design.hasChanges(each.kind)) continue;
      if (!(await save(each))) return false;
    }
    return documents !== undefined;
  });
  if (!isSaved) return false;
  // Changes that were made during the save aren't on the site yet.
  design.detectChanges();
  // The last of several saves tells of all.
  if (design.isSaving) return true;
  const message = saved(kind.savedMessage ?? 'Saved', design.unsavedNames);
  // After a question, a "Save all" would take the place of its "Undo".
  statusSubject.send(choice ? { ...message, offersRest: false } : message);
  return true;
}
