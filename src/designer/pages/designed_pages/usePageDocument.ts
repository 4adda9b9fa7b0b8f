import { useLayoutEffect } from 'react';
import { useApp } from '../../../app_context/useApp';
import { documentKinds } from '../../../model/documents/documentKinds';
import type { PageSummary } from '../../../model/pages';
import { pageDocument } from '../../../theme_store/pageDocument';

/** One of the app's further pages, with the theme that it has for itself. */
export function usePageDocument(entry: PageSummary) {
  const { model, themeStore } = useApp();
  const document = model.design.document(pageDocument(documentKinds.page(entry), themeStore));
  // Where the page has no theme yet, the shop's may be another one now.
  useLayoutEffect(() => {
    if (document.isLoaded && !document.isChanged) document.showSite();
  }, [document]);
  return document;
}
