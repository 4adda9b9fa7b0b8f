import { useLayoutEffect } from 'react';
import { useApp } from '../../app_context/useApp';
import type { DocumentKind } from '../../model/documents/SavedDocument';
import { type Themed, withOwnTheme } from '../../theme_store/ownTheme';

/** A document with a theme of its own, to be shown within `OwnTheme`. */
export function useThemedDocument<Content extends Themed>(kind: DocumentKind<Content>) {
  const { model, themeStore } = useApp();
  const { design } = model;
  const document = design.document(withOwnTheme(kind, themeStore));
  useLayoutEffect(() => {
    // What the owner did a moment ago may not have been noticed yet.
    design.detectChanges();
    // Where it has no theme yet, the shop's may be another one now.
    if (document.isLoaded && !document.isDirty) document.resetToSite();
  }, [design, document]);
  return document;
}
