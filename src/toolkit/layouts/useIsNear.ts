import { type RefObject, startTransition, useEffect, useLayoutEffect, useState } from 'react';
import { watchNearness } from './watchNearness';

/** In view of its screen, or less than a screen away. */
function isWithinReach(element: HTMLElement): boolean {
  const { top, bottom } = element.getBoundingClientRect();
  const app = element.closest('.page-stack') ?? element.ownerDocument.documentElement;
  const screen = app.getBoundingClientRect();
  return bottom > screen.top - screen.height && top < screen.bottom + screen.height;
}

const isHeard = (film: HTMLMediaElement) => !film.paused && !film.muted;

/** Somebody is there, or comes back to it: a page that another one covers is left as it was. */
const isInUse = (element: HTMLElement) =>
  element.matches(':focus-within, [inert] *') ||
  [...element.querySelectorAll<HTMLMediaElement>('video, audio')].some(isHeard);

/**
 * Whether to build what an element holds: it is less than a screen away from what is in view, or in use. What is there at
 * first is there with the first frame. When it goes, `leave` is told the height that it had.
 */
export function useIsNear(place: RefObject<HTMLElement | null>, leave?: (height: number) => void): boolean {
  const [isNear, setNear] = useState(false);

  useLayoutEffect(() => {
    if (isWithinReach(place.current!)) setNear(true);
  }, [place]);

  // biome-ignore lint/correctness/useExhaustiveDependencies: whoever is told stays the same
  useEffect(() => {
    let hasBeenNear = false;
    return watchNearness(place.current!, ({ isIntersecting, boundingClientRect: { width, height } }) => {
      if (!isIntersecting) {
        // A page that is hidden has no sizes.
        if (width === 0) return;
        leave?.(height);
        if (!hasBeenNear || isInUse(place.current!)) return;
      }
      hasBeenNear = true;
      // It isn't in view yet: scrolling goes first.
      startTransition(() => setNear(isIntersecting));
    });
  }, [place]);
  return isNear;
}
