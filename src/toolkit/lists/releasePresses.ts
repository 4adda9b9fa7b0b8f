/**
 * Cancels every pressed button when a drag begins, as browsers do when a scroll begins. No real pointer has the id -1,
 * so only listeners that accept any pointer react.
 */
export function releasePresses(document: Document): void {
  document.dispatchEvent(new PointerEvent('pointercancel', { pointerId: -1, bubbles: true }));
}
