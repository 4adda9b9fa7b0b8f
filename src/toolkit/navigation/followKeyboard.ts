/**
 * A phone's own keyboard makes the page lower, so that what stands at the lower edge is still seen. Safari lays it over the
 * page instead, and pushes that up. There the page is made as high as what is left of it.
 */
export function followKeyboard(window: Window): () => void {
  const { visualViewport: seen, document } = window;
  const { documentElement: page } = document;
  const follow = () => {
    // Who has zoomed in sees less than the page, too.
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

/** What has the focus, also on a simulated device. */
function focusedIn({ activeElement }: Document): Element | null {
  const frame = (activeElement as HTMLIFrameElement | null)?.contentDocument;
  return frame ? focusedIn(frame) : activeElement;
}
