import { type RefObject, useEffect } from 'react';

/** Delay in milliseconds, longer than the opening animation of any dialog. */
const OPENING_TIME = 500;

/** Makes an element a dialog that takes the focus when it opens. Only screen readers get the label. */
export function useDialog(ref: RefObject<HTMLElement | null>, label: string) {
  useEffect(() => {
    const dialog = ref.current!;
    const { ownerDocument } = dialog;
    if (dialog.contains(ownerDocument.activeElement)) return;
    dialog.focus({ preventScroll: true });
    // VoiceOver on an iPhone ignores the focus while the dialog is still invisible, so it is set again later.
    const again = setTimeout(() => {
      if (ownerDocument.activeElement !== dialog) return;
      dialog.blur();
      dialog.focus({ preventScroll: true });
    }, OPENING_TIME);
    return () => clearTimeout(again);
  }, [ref]);
  return { ref, role: 'dialog', tabIndex: -1, 'aria-label': label };
}
