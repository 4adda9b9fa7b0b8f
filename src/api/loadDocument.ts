import type { Design } from '../model/documents/Design';
import type { SavedDocument } from '../model/documents/SavedDocument';
import { currentRevision } from '../platform/siteAccess';
import { savedAs } from '../platform/siteRequest';
import type { App } from './App';
import { documentSource } from './documentSource';
import { notFromPlugin } from './UnexpectedAnswer';
import { askForDesign, assertDesignIsOpen, checkApp } from './whoseApp';

interface Answer {
  body: unknown;
  askedAt: number;
  /** The host's revision at that time. */
  revision: number;
}

/** The last answer for each design, and how long it serves for all its parts: "Save all" saves them in a row. */
const latest = new WeakMap<Design, Answer & { until: number }>();
const FRESH = 1000;

async function askSite<Content>(app: App, document: SavedDocument<Content>): Promise<Answer> {
  const { api, model } = app;
  const { design } = model;
  const { option, keyInDesign = option, load } = document.kind;
  const known = latest.get(design);
  // `askedAt` is also the time of the last save, so an answer from before it doesn't count.
  if (!load && known && known.askedAt > document.askedAt && performance.now() < known.until) {
    await checkApp(app);
    return { ...known, body: Object(known.body)[keyInDesign] };
  }
  const askedAt = performance.now();
  const revision = await currentRevision(savedAs(option, design.vendor));
  assertDesignIsOpen(app, document);
  if (load) {
    const [body] = await Promise.all([load(documentSource(api)), checkApp(app)]);
    return { body, askedAt, revision };
  }
  const body = await askForDesign(app);
  latest.set(design, { body, askedAt, revision, until: performance.now() + FRESH });
  return { body: body[keyInDesign], askedAt, revision };
}

/** Loads the site's version of a document and keeps the owner's changes. True if there is something new to see. */
export async function loadDocument<Content>(app: App, document: SavedDocument<Content>): Promise<boolean> {
  const { design } = app.model;
  try {
    await design.draftsLoaded;
    let answer = await askSite(app, document);
    if (document.isEmptiedBy(answer.body)) {
      // Somebody may have deleted everything, but a busy site also answers like that for a moment.
      latest.delete(design);
      answer = await askSite(app, document);
    }
    assertDesignIsOpen(app, document);
    if (answer.body === undefined) throw notFromPlugin();
    document.revision = answer.revision;
    const isNew = design.receive(document, answer.body, answer.askedAt);
    document.loadProblem = null;
    return isNew;
  } catch (error) {
    document.loadProblem = error as Error;
    throw error;
  }
}
