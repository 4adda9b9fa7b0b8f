import type { Preference } from '../model/documents/mergeVersions';
import type { SavedDocument } from '../model/documents/SavedDocument';
import { blocksIn, lacksGoods } from '../model/goods';
import { succeeded } from '../model/statusMessage';
import { SiteError } from '../platform/SiteError';
import type { App } from './App';
import { checkDesign } from './checkDesign';
import { loadDocument, loadGoods } from './loadDocument';
import { withProgress } from './withProgress';

/** Asks the owner which version of a document stays, their own or the site's newer one. Nothing leaves both as they are. */
export type ChooseVersion = (document: SavedDocument) => Promise<Preference | undefined>;

type Outcome = 'saved' | 'overtaken' | 'renewed';

/** WordPress also answers so where nothing had to be changed. */
const mayBeRefusal = (answer: unknown) => !answer || Object(answer).success === false;

async function send<Content>(app: App, document: SavedDocument<Content>): Promise<Outcome> {
  const { kind } = document;
  if (!document.isLoaded) throw new Error(`Nothing was saved. Please wait for the ${kind.name} to load.`);
  // Whoever saves with a program of their own, as a colleague, is unknown to this host.
  const wasChanged = document.isChanged;
  const isNew = await loadDocument(app, document);
  if (document.isOvertaken) return 'overtaken';
  if (isNew && !wasChanged) return 'renewed';
  checkDesign(app, document);
  const { since } = document;
  const sent = document.send();
  const answering = app.api.saveOption(kind.option, sent.written, since);
  document.since = Number.POSITIVE_INFINITY;
  // Whoever closes the page now finds their own save on the site, and isn't asked about it.
  app.model.design.keep(document);
  const answer = await answering
    .finally(() => {
      document.since = since;
    })
    .catch((error) => {
      if (error instanceof SiteError && error.failure === 'overtaken') return error;
      // Others may be on their way, too.
      error.message = `Saving the ${kind.name} failed. ${error.message}`;
      throw error;
    });
  // Another window was faster.
  if (answer instanceof SiteError) return send(app, document);
  if (!mayBeRefusal(answer.body)) {
    document.takenBySite(sent);
    document.since = answer.saves!;
    return 'saved';
  }
  // Only what the site holds can tell now.
  if (await loadDocument(app, document)) return 'renewed';
  if (document.isOvertaken) return 'overtaken';
  if (document.isChanged) throw new Error(`The site didn’t take the ${kind.name}.`);
  return 'saved';
}

/** Replaces a document on the site. False when the site doesn't hold it afterwards; the owner has been told why. */
export function saveDocument<Content>(app: App, document: SavedDocument<Content>, choose: ChooseVersion) {
  const { model } = app;
  const { design, statusSubject } = model;
  return design.inTurn(document, async () => {
    design.look();
    for (;;) {
      const outcome = document.isOvertaken
        ? 'overtaken'
        : await withProgress(model, 'Updating', () => send(app, document));
      design.keep(document);
      if (outcome === 'saved') {
        statusSubject.send(succeeded(document.kind.savedMessage ?? 'Saved'));
        // The site sends blocks their products with the page. Until an answer comes they say that they wait for them, and
        // the next save needn't wait.
        if (blocksIn(document.content).some(lacksGoods)) void loadGoods(app, document).catch(() => {});
      }
      if (outcome === 'renewed')
        statusSubject.send(
          succeeded(`Here is the newest version of the ${document.kind.name}. It was saved elsewhere.`),
        );
      if (outcome !== 'overtaken') return outcome === 'saved';
      const preference = await choose(document);
      if (!preference) return false;
      document.merge(preference);
      if (document.isChanged) continue;
      await design.discardChanges(document);
      return false;
    }
  });
}
