import type { Resolution } from '../model/documents/mergeVersions';
import type { SavedDocument } from '../model/documents/SavedDocument';
import type { Version } from '../model/documents/Version';
import { blocksIn, mayLackGoods } from '../model/goods';
import type { JsonMap } from '../model/json';
import { saved, succeeded } from '../model/statusMessage';
import { SiteError } from '../platform/SiteError';
import type { App } from './App';
import { assertDesignIsOpen } from './assertDesignIsOpen';
import { loadDocument, loadGoods } from './loadDocument';
import { withProgress } from './withProgress';

/** Asks the owner which version of a document stays, theirs or the site's newer one. Undefined keeps the conflict. */
export type ResolveConflict = (document: SavedDocument) => Promise<Resolution | undefined>;

type Outcome = 'saved' | 'conflict' | 'refreshed';

/** WordPress also gives these answers when the saved value was the same before. */
const mayBeRefusal = (answer: unknown) => !answer || Object(answer).success === false;

/** After `refused`, which is only a guess, and after `conflict`, the caller must load what the site holds. */
async function post(app: App, document: SavedDocument, sent: Version): Promise<'accepted' | 'refused' | 'conflict'> {
  assertDesignIsOpen(app, document);
  const { revision } = document;
  const answering = app.api.saveOption(document.kind.option, sent.written, revision);
  document.revision = Number.POSITIVE_INFINITY;
  // If the window is closed now, the draft must not be in conflict with this save at the next start.
  app.model.design.storeDraft(document);
  const answer = await answering
    .finally(() => {
      document.revision = revision;
    })
    .catch((error) => {
      if (error instanceof SiteError && error.failure === 'overtaken') return error;
      // Names the document, since others may be saved at the same time.
      error.message = `Saving the ${document.name} failed. ${error.message}`;
      throw error;
    });
  if (answer instanceof SiteError) return 'conflict';
  if (mayBeRefusal(answer.body)) return 'refused';
  document.revision = answer.saves!;
  return 'accepted';
}

async function send(app: App, document: SavedDocument): Promise<Outcome> {
  if (!document.isLoaded) throw new Error(`Nothing was saved, since the ${document.name} didn’t load.`);
  const list = listOf(app, document);
  // Loads first, since the host doesn't notice saves that reach the site another way, as from a colleague's computer.
  const wasDirty = document.isDirty;
  const [isNew] = await Promise.all([loadDocument(app, document), list && loadDocument(app, list)]);
  if (document.hasConflict) return 'conflict';
  if (isNew && !wasDirty) return 'refreshed';
  assertDesignIsOpen(app, document);
  const sent = document.beginSave();
  const answer = await post(app, document, sent);
  if (answer === 'conflict') return send(app, document);
  if (answer === 'accepted') {
    document.markSaved(sent);
  } else {
    if (await loadDocument(app, document)) return 'refreshed';
    if (document.hasConflict) return 'conflict';
    if (document.isDirty) throw new Error(`The site didn’t take the ${document.name}.`);
  }
  if (list) await sendEntry(app, list, document, sent.written as JsonMap);
  return 'saved';
}

const listOf = ({ model }: App, { kind }: SavedDocument) => kind.listed && model.design.document(kind.listed.in);

/** Updates the page's entry in the site's list of pages, by which the app finds the page. */
async function sendEntry(app: App, list: SavedDocument, { kind }: SavedDocument, written: JsonMap): Promise<void> {
  const entry = Object.fromEntries(kind.listed!.keys.map((key) => [key, written[key]!]));
  let answer = '';
  for (let sent = list.beginEntrySave(entry); sent; sent = list.beginEntrySave(entry)) {
    if (answer === 'refused') throw new Error(`The site didn’t take the ${list.name}.`);
    answer = await post(app, list, sent);
    if (answer === 'accepted') list.markEntrySaved(sent);
    else await loadDocument(app, list);
  }
  app.model.design.storeDraft(list);
}

/** Saves a document on the site. False if the site doesn't hold it afterwards; the owner has been told why. */
export function saveDocument<Content>(app: App, document: SavedDocument<Content>, resolveConflict: ResolveConflict) {
  const { model } = app;
  const { design, statusSubject } = model;
  return design.enqueueSave(document, async () => {
    design.detectChanges();
    for (;;) {
      const outcome = document.hasConflict
        ? 'conflict'
        : await withProgress(model, 'Updating', () => send(app, document));
      design.storeDraft(document);
      if (outcome === 'saved') {
        design.detectChanges();
        statusSubject.send(saved(document.kind.savedMessage ?? 'Saved', design.unsavedNames));
        // Loads the products that the site chooses for the saved blocks. The next save needn't wait for them.
        if (blocksIn(document.content).some(mayLackGoods)) void loadGoods(app, document).catch(() => {});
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
