import type { SavedDocument } from '../model/documents/SavedDocument';
import { currentRevision } from '../platform/siteAccess';
import { savedAs } from '../platform/siteRequest';
import type { App } from './App';
import { assertDesignIsOpen } from './assertDesignIsOpen';
import { documentSource } from './documentSource';
import { notFromPlugin } from './UnexpectedAnswer';
import { askForDesign, checkApp } from './whoseApp';
import { problemText } from './withProgress';

async function askSite<Content>(app: App, document: SavedDocument<Content>): Promise<unknown> {
  const { api } = app;
  const { option, keyInDesign = option, load } = document.kind;
  assertDesignIsOpen(app, document);
  const [stored] = load
    ? await Promise.all([load(documentSource(api)), checkApp(app)])
    : [(await askForDesign(app))[keyInDesign]];
  assertDesignIsOpen(app, document);
  if (stored === undefined) throw notFromPlugin();
  return stored;
}

/** Loads the site's version of a document and keeps the owner's changes. True if there is something new to see. */
export async function loadDocument<Content>(app: App, document: SavedDocument<Content>): Promise<boolean> {
  const { design } = app.model;
  const askedAt = performance.now();
  try {
    const [revision] = await Promise.all([
      currentRevision(savedAs(document.kind.option, app.api.app)),
      design.draftsLoaded,
    ]);
    let answer = await askSite(app, document);
    // Somebody may have deleted everything, but a busy site also answers like that for a moment.
    if (document.isEmptiedBy(answer)) answer = await askSite(app, document);
    document.revision = revision;
    const isNew = design.receive(document, answer, askedAt);
    document.loadProblem = '';
    return isNew;
  } catch (error) {
    document.loadProblem = problemText(error);
    throw error;
  }
}
