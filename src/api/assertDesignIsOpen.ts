import type { SavedDocument } from '../model/documents/SavedDocument';
import type { App } from './App';
import { loggedOut } from './UnexpectedAnswer';

/**
 * Throws if the document doesn't belong to the open design, which all requests concern: a load would bring another
 * document, and a save would overwrite it.
 */
export function assertDesignIsOpen<Content>({ model, api }: App, document: SavedDocument<Content>): void {
  const { design } = model;
  if (!design.has(document)) throw new Error('Another design was opened meanwhile. Your changes are kept.');
  if (design.vendor !== api.app) throw loggedOut();
}
