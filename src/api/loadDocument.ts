import type { SavedDocument } from '../model/documents/SavedDocument';
import { savesSoFar } from '../platform/siteAccess';
import type { App } from './App';
import { documentSource } from './documentSource';
import { notFromPlugin } from './UnexpectedAnswer';

/** Brings the site's version; what the owner has changed stays. Gives whether there is something new to see. */
export async function loadDocument<Content>({ model, api }: App, document: SavedDocument<Content>): Promise<boolean> {
  const { design } = model;
  const { option, keyInDesign = option, load } = document.kind;
  const [since] = await Promise.all([savesSoFar(), design.kept]);
  const stored = load ? await load(documentSource(api)) : Object(await api.postForm('design_app_details'))[keyInDesign];
  if (design !== model.design) throw new DOMException('Another design was opened.', 'AbortError');
  if (stored === undefined) throw notFromPlugin();
  return design.receive(document, stored, since);
}
