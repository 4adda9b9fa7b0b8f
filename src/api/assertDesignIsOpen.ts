import type { SavedDocument } from '../model/documents/SavedDocument';
import type { App } from './App';

/**
 * Each request concerns the design that is open now. Throws where that isn't the document's any more: what comes would be
 * another's, and what goes out would replace it.
 */
export function assertDesignIsOpen<Content>({ model, api }: App, document: SavedDocument<Content>): void {
  const { design } = model;
  if (!design.has(document)) throw new Error('Another design was opened meanwhile. Your changes are kept.');
  if (design.vendor !== api.vendor) throw new Error('Please log in again.');
}
