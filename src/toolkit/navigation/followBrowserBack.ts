import type { ViewStack } from './ViewStack';

/** How many times Back can be pressed with nothing left to close before it leaves the application. */
const RESERVE = 3;

/**
 * Lets the browser's Back close what was opened last. Browsers skip history entries that were added without a touch, so
 * each touch adds some in advance. There are none before the first touch, because WebKit would leave the application
 * from them.
 */
export function followBrowserBack(stack: ViewStack, window: Window): () => void {
  const { history } = window;
  let place: number = history.state?.place ?? 0;

  const refill = () => {
    // An entry above those of a frame would close the page before Back has led through the frame.
    if (stack.nextToClose?.hasPages) return;
    while (place < stack.depth + RESERVE) history.pushState({ place: ++place }, '');
  };
  const follow = ({ state }: PopStateEvent) => {
    const before = place;
    place = state?.place ?? 0;
    if (place >= before) return;
    stack.goBack();
  };

  window.addEventListener('click', refill, true);
  window.addEventListener('popstate', follow);
  return () => {
    window.removeEventListener('click', refill, true);
    window.removeEventListener('popstate', follow);
  };
}

/**
 * Closes a page by going back past all history entries of its frame, each of which would take one Back that does
 * nothing. Returns false in browsers that can't find the entry before them.
 */
export function goBackOverFrame(): boolean {
  if (!('navigation' in window)) return false;
  const { navigation } = window;
  const before = navigation.entries()[(navigation.currentEntry?.index ?? 0) - 1];
  if (!before?.sameDocument) return false;
  navigation.traverseTo(before.key);
  return true;
}
