import type { ViewStack } from './ViewStack';

/** How many times Back can be pressed with nothing left to close before the browser leaves the application. */
const RESERVE = 3;

/**
 * Lets the browser's Back and the phone's Back gesture close what was opened last. Browsers skip history entries that
 * were added without a touch, so each touch adds enough entries in advance, and none is ever removed. There are none
 * before the first touch, because WebKit would leave the application from such an entry at once.
 */
export function followBrowserBack(stack: ViewStack, window: Window): () => void {
  const { history } = window;
  let place: number = history.state?.place ?? 0;

  const refill = () => {
    // New entries above those of a frame would let Back close the frame's page before it has led through the frame's
    // history.
    if (stack.last?.hasPages) return;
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
 * Goes back past all history entries that a frame has added, which closes the page with the frame. If they stayed, each
 * would take one Back that does nothing. Returns false in browsers that can't find the entry before them.
 */
export function goBackOverFrame(): boolean {
  if (!('navigation' in window)) return false;
  const { navigation } = window;
  const before = navigation.entries()[(navigation.currentEntry?.index ?? 0) - 1];
  if (!before?.sameDocument) return false;
  navigation.traverseTo(before.key);
  return true;
}
