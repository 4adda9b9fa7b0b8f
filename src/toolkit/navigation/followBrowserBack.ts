import type { ViewStack } from './ViewStack';

/** How often Back may be pressed with nothing left to close before it leaves the application. */
const RESERVE = 3;

/**
 * The browser's Back and the phone's Back gesture close what was opened last. A browser skips an entry of its history
 * that was made without a touch, so there must be one for each open view beforehand; none is ever taken back by us. None
 * is made before the first touch, either: from such an entry WebKit leaves the application at once.
 */
export function followBrowserBack(stack: ViewStack, window: Window): () => void {
  const { history } = window;
  let place: number = history.state?.place ?? 0;

  const refill = () => {
    // An entry above those of a frame would close its page before Back has led through them.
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
 * Goes back to before a page whose frame has pages of its own, which closes it. Left in the history, each of them would
 * take one Back that does nothing. Gives false in browsers that can't say where that is.
 */
export function goBackOverFrame(): boolean {
  if (!('navigation' in window)) return false;
  const { navigation } = window;
  const before = navigation.entries()[(navigation.currentEntry?.index ?? 0) - 1];
  if (!before?.sameDocument) return false;
  navigation.traverseTo(before.key);
  return true;
}
