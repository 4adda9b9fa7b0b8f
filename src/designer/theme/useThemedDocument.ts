import { useLayoutEffect } from 'react';
import { useApp } from '../../app_context/useApp';
import type { DocumentKind } from '../../model/documents/DocumentKind';
import type { Themed } from '../../theme_store/ownTheme';

/** A document that has a theme of its own, to be shown within `OwnTheme`. */
export function useThemedDocument<Content extends Themed>(kind: DocumentKind<Content>) {
  const { design } = useApp().model;
  const document = design.document(kind);
  useLayoutEffect(() => {
    // Detects changes made a moment ago, which the reset below would otherwise discard.
    design.detectChanges();
    // A document without a theme of its own follows the shop's theme, which may have changed since the document was
    // loaded.
    if (document.isLoaded && !document.isDirty) document.resetToSite();
  }, [design, document]);
  return document;
}
