import type { Resolution } from '../model/documents/mergeVersions';
import type { SavedDocument } from '../model/documents/SavedDocument';
import { chosen, finished, saved, succeeded, working } from '../model/statusMessage';
import { SiteError } from '../platform/SiteError';
import type { App } from './App';
import { loadDocument } from './loadDocument';
import { sendDocument, sendList } from './sendDocument';
import { needsLogin } from './UnexpectedAnswer';
import { problemText, withProgress } from './withProgress';

/** Asks the owner whose version of the contested things stays: theirs or the newer one. Undefined keeps the conflict. */
export type ResolveConflict = (document: SavedDocument) => Promise<Resolution | undefined>;

/**
 * Saves a document on the site, a list with its pages, and a page with its entry in the list. False if that failed; the
 * owner has been told why. If it needs a login, `retry` is called after that.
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
  const list = kind.entryKind ? document : kind.list && design.document(kind.list);
  design.detectChanges();
  // Another person may have deleted the page.
  if (!design.lists.has(kind)) design.lists.update(document);
  const hadChanges = design.hasChangesWithin(kind);

  /** Lets the owner end a conflict. False if they go back. */
  async function endConflict(each: SavedDocument): Promise<boolean> {
    const { contested } = each;
    statusSubject.send(finished);
    const resolution = await resolveConflict(each);
    if (!resolution) return false;
    // Others may have saved again while the owner was deciding.
    await loadDocument(app, each).catch(() => {});
    const choice = chosen(resolution, contested, each.resolve(resolution));
    // What the owner has just changed stays in a list that was emptied on the site.
    for (const page of [each, ...design.lists.editedPagesOf(each)]) design.lists.update(page);
    design.storeDraft(each);
    statusSubject.send(choice);
    statusSubject.send(working('Updating'));
    return true;
  }

  /** False if the owner prefers a newer version, or to go back. */
  async function save(
    each: SavedDocument,
    send = () => sendDocument(app, each),
    again = () => save(each, send),
  ): Promise<boolean> {
    const isSaved = (await send()) || hadChanges;
    if (each.hasConflict) return (await endConflict(each)) && design.hasChanges(each.kind) && again();
    if (!isSaved)
      statusSubject.send(succeeded(`Here is the newest version of the ${each.name}. It was saved elsewhere.`));
    return isSaved;
  }

  async function saveAll(): Promise<boolean> {
    if (needsLogin(model.designProblem)) throw model.designProblem;
    if (!document.isLoaded) throw new Error(`Nothing was saved, since the ${document.name} didn’t load.`);
    design.detectChanges();
    // An earlier save may have brought everything to the site.
    if (hadChanges && !design.hasChangesWithin(kind)) return true;
    if (!list) return save(document);
    if (list !== document) return (await save(document)) && save(list, () => sendList(app, list, document));
    // What becomes of a contested list decides whether its pages stay.
    if (list.hasConflict && !(await endConflict(list))) return false;
    const kinds = design.kindsToSave.filter(({ list }) => list?.option === kind.option);
    const pages = kinds.map((kind) => design.document(kind));
    return design.whileSaving(pages, () => saveList(list, pages));
  }

  /** Saves the pages first, so that the site's list names none without content. If one fails, the others are saved. */
  async function saveList(list: SavedDocument, pages: readonly SavedDocument[]): Promise<boolean> {
    const problems: string[] = [];
    for (const page of pages)
      await save(page).catch((error) => {
        // Without an answer or a login, no other page can be saved either.
        if (error instanceof SiteError || needsLogin(error)) throw error;
        problems.push(problemText(error));
      });
    // With a list that was emptied on the site, all its pages have to come back.
    const isSaved = await save(list, () => sendList(app, list), saveAll);
    if (problems.length > 0) throw new Error(problems.join(' '));
    return isSaved;
  }

  const isSaved = await design.enqueueSave(document, () => withProgress(model, 'Updating', saveAll, retry));
  if (!isSaved) return false;
  // Changes that were made during the save aren't on the site yet.
  design.detectChanges();
  // The last of several saves tells of all.
  if (design.isSaving) return true;
  statusSubject.send(saved(kind.savedMessage ?? 'Saved', design.unsavedNames));
  return true;
}
