import type { App } from '../api/App';
import { loadDocument } from '../api/loadDocument';
import type { DocumentKind } from '../model/documents/DocumentKind';
import type { SavedDocument } from '../model/documents/SavedDocument';
import { type Themed, withOwnTheme } from '../theme_store/ownTheme';
import { staffApps, staffTheme } from './staff_apps/staffApps';

/** Pages and staff apps are saved with a theme of their own. */
function kindWithOwnTheme(kind: DocumentKind<unknown>, app: App): DocumentKind<unknown> {
  const staffApp = Object.values(staffApps).find(({ theme }) => theme.option === kind.option);
  if (!staffApp && !kind.list) return kind;
  const own = staffApp ? staffTheme(staffApp, app) : (kind as DocumentKind<Themed>);
  return withOwnTheme(own, app.themeStore) as DocumentKind<unknown>;
}

/** All documents with changes that the shop's site lacks. Those with changes from an earlier visit are loaded first. */
export async function documentsToSave(app: App): Promise<SavedDocument[]> {
  const { design } = app.model;
  for (;;) {
    const documents = design.kindsToSave.map((kind) => design.document(kindWithOwnTheme(kind, app)));
    const awaited = documents.filter(({ isLoaded }) => !isLoaded);
    if (awaited.length === 0) return documents;
    // A list of pages may name further pages with changes once it is loaded, so the loop looks again.
    await Promise.all(awaited.map((document) => loadDocument(app, document)));
  }
}
