import type { App } from '../api/App';
import { loadDocument } from '../api/loadDocument';
import type { DocumentKind, SavedDocument } from '../model/documents/SavedDocument';
import { type Themed, withOwnTheme } from '../theme_store/ownTheme';
import { staffApps, staffTheme } from './staff_apps/staffApps';

/** With the theme of its own that a further page has, or another app of the shop's. */
function themed(kind: DocumentKind<unknown>, app: App): DocumentKind<unknown> {
  const staffApp = Object.values(staffApps).find(({ theme }) => theme.option === kind.option);
  if (!staffApp && !kind.listed) return kind;
  const own = staffApp ? staffTheme(staffApp, app) : (kind as DocumentKind<Themed>);
  return withOwnTheme(own, app.themeStore) as DocumentKind<unknown>;
}

/** All that the app lacks. What was changed at an earlier time and not opened since is loaded first. */
export async function documentsToSave(app: App): Promise<SavedDocument[]> {
  const { design } = app.model;
  for (;;) {
    const documents = design.kindsToSave.map((kind) => design.document(themed(kind, app)));
    const awaited = documents.filter(({ isLoaded }) => !isLoaded);
    if (awaited.length === 0) return documents;
    // A list tells of further pages.
    await Promise.all(awaited.map((document) => loadDocument(app, document)));
  }
}
