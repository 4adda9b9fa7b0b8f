import { useLayoutEffect } from 'react';
import { useApp } from '../../../app_context/useApp';
import type { DocumentKind } from '../../../model/documents/SavedDocument';
import { pageDocument } from '../../../theme_store/pageDocument';
import type { FurtherPage } from './PageKind';

/** One of the app's further pages, with the theme that it has for itself. */
export function usePageDocument<Page extends FurtherPage>(kind: DocumentKind<Page>) {
  const { model, themeStore } = useApp();
  const document = model.design.document(pageDocument(kind, themeStore));
  // Where the page has no theme yet, the shop's may be another one now.
  useLayoutEffect(() => {
    if (document.isLoaded && !document.isChanged) document.showSite();
  }, [document]);
  return document;
}
