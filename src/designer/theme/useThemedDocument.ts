import { useLayoutEffect } from 'react';
import { useApp } from '../../app_context/useApp';
import type { DocumentKind } from '../../model/documents/SavedDocument';
import { type Themed, withOwnTheme } from '../../theme_store/ownTheme';

/** A document with a theme of its own, to be shown within `OwnTheme`. */
export function useThemedDocument<Content extends Themed>(kind: DocumentKind<Content>) {
  const { model, themeStore } = useApp();
  const document = model.design.document(withOwnTheme(kind, themeStore));
  // Where it has no theme yet, the shop's may be another one now.
  useLayoutEffect(() => {
    if (document.isLoaded && !document.isChanged) document.showSite();
  }, [document]);
  return document;
}
