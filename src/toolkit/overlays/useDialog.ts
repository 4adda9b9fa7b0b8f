import { type RefObject, useEffect } from 'react';

/** In milliseconds. By then the opening animation of every dialog has ended. */
const DRAWN = 500;

/** Makes an element a dialog: it has the focus when it opens, and screen readers call it by its label. */
export function useDialog(ref: RefObject<HTMLElement | null>, label: string) {
  useEffect(() => {
    const dialog = ref.current!;
    const { ownerDocument } = dialog;
    if (dialog.contains(ownerDocument.activeElement)) return;
    dialog.focus({ preventScroll: true });
    // VoiceOver on an iPhone doesn't follow the focus to what isn't drawn yet.
    const again = setTimeout(() => {
      if (ownerDocument.activeElement !== dialog) return;
      dialog.blur();
      dialog.focus({ preventScroll: true });
    }, DRAWN);
    return () => clearTimeout(again);
  }, [ref]);
  return { ref, role: 'dialog', tabIndex: -1, 'aria-label': label };
}
