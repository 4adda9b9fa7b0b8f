/**
 * Most browsers shrink the page when a phone's keyboard opens, so that its lower edge stays in view. Safari lays the
 * keyboard over the page instead and pushes the page up. There, this shrinks the page to the part that is left.
 */
export function followKeyboard(window: Window): () => void {
  const { visualViewport: seen, document } = window;
  const { documentElement: page } = document;
  const follow = () => {
    // Zooming in also hides a part of the page, but without a keyboard.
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

/** The focused element, even if it is in the frame of a simulated device. */
function focusedIn({ activeElement }: Document): Element | null {
  const frame = (activeElement as HTMLIFrameElement | null)?.contentDocument;
  return frame ? focusedIn(frame) : activeElement;
}
