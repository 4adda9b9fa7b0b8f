import { useLayoutEffect } from 'react';
import { useApp } from '../../app_context/useApp';
import type { DocumentKind } from '../../model/documents/DocumentKind';
import { hasOwnTheme, type Themed } from '../../theme_store/ownTheme';

/** A document that has a theme of its own, to be shown within `OwnTheme`. */
export function useThemedDocument<Content extends Themed>(kind: DocumentKind<Content>) {
  const { design } = useApp().model;
  const document = design.document(kind);
  useLayoutEffect(() => {
    // Adds a theme that the owner has just begun to the document, which would otherwise get the shop's in its place.
    design.detectChanges();
    if (!hasOwnTheme(document.content)) document.kind.toEditor?.(document.content);
  }, [design, document]);
  return document;
}
