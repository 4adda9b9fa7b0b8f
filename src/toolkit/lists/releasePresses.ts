/**
 * A drag is no tap: lets go of every button that is held down, as the browser does by itself when it scrolls. Nobody
 * owns pointer -1, so only what waits for the end of any touch hears it.
 */
export function releasePresses(document: Document): void {
  document.dispatchEvent(new PointerEvent('pointercancel', { pointerId: -1, bubbles: true }));
}
