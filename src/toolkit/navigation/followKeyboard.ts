/**
 * Safari lays a phone's keyboard over the page and pushes the page up. This shrinks the page to the part that is left,
 * as other browsers do by themselves.
 */
export function followKeyboard(window: Window): () => void {
  const { visualViewport: seen, document } = window;
  const { documentElement: page } = document;
  const follow = () => {
    // A zoomed page is partly out of view, too, but without a keyboard.
    const isCovered = seen!.scale === 1 && seen!.height < page.clientHeight - 1;
    page.style.setProperty('--seen-height', isCovered ? `${seen!.height}px` : '');
    page.style.setProperty('--safe-bottom', isCovered ? '0px' : '');
    if (!isCovered) return;
    window.scrollTo(0, 0);
    focusedIn(document)?.scrollIntoView({ block: 'nearest' });
  };
  seen?.addEventListener('resize', follow);
  return () => seen?.removeEventListener('resize', follow);
}

/** The focused element, even on a simulated device. */
function focusedIn({ activeElement }: Document): Element | null {
  const frame = (activeElement as HTMLIFrameElement | null)?.contentDocument;
  return frame ? focusedIn(frame) : activeElement;
}
