import type { App } from '../api/App';
import { loadDocument } from '../api/loadDocument';
import type { DocumentKind } from '../model/documents/DocumentKind';
import type { SavedDocument } from '../model/documents/SavedDocument';
import { withOwnTheme } from '../theme_store/ownTheme';
import { staffApps, staffTheme } from './staff_apps/staffApps';

/** Staff apps are saved with a theme of their own. */
function kindWithOwnTheme(kind: DocumentKind<unknown>, app: App): DocumentKind<unknown> {
  const staffApp = Object.values(staffApps).find(({ theme }) => theme.option === kind.option);
  return staffApp ? (withOwnTheme(staffTheme(staffApp, app), app.themeStore) as DocumentKind<unknown>) : kind;
}

/** All documents with changes that the shop's site lacks. Pages are saved with their list. */
export async function documentsToSave(app: App): Promise<SavedDocument[]> {
  const { design } = app.model;
  const kinds = new Set(design.kindsToSave.map((kind) => kind.list ?? kind));
  const documents = [...kinds].map((kind) => design.document(kindWithOwnTheme(kind, app)));
  await Promise.all(documents.map((document) => document.isLoaded || loadDocument(app, document)));
  return documents;
}
