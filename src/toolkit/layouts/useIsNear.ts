import { type RefObject, startTransition, useContext, useEffect, useLayoutEffect, useState } from 'react';
import { StandsStill } from './useInView';
import { screenOf, watchNearness } from './watchNearness';

function isInView(element: HTMLElement): boolean {
  const { top, bottom } = element.getBoundingClientRect();
  const screen = screenOf(element).getBoundingClientRect();
  return bottom > screen.top && top < screen.bottom;
}

const isHeard = (film: HTMLMediaElement) => !film.paused && !film.muted;

/** Somebody is there, or comes back to it: a page that another one covers is left as it was. */
const isInUse = (element: HTMLElement) =>
  element.matches(':focus-within, [inert] *') ||
  [...element.querySelectorAll<HTMLMediaElement>('video, audio')].some(isHeard);

/**
 * Whether to build what an element holds: it is less than a screen away from what is in view, or in use. What is seen at
 * first is there with the first frame. When it goes, `leave` is told the height that it had. In a picture of a page, which
 * never scrolls, only what can be seen is built.
 */
export function useIsNear(place: RefObject<HTMLElement | null>, leave?: (height: number) => void): boolean {
  const [isNear, setNear] = useState(false);
  const reach = useContext(StandsStill) ? 0 : 1;

  useLayoutEffect(() => {
    if (isInView(place.current!)) setNear(true);
  }, [place]);

  // biome-ignore lint/correctness/useExhaustiveDependencies: whoever is told stays the same
  useEffect(() => {
    let hasBeenNear = false;
    return watchNearness(place.current!, reach, ({ isIntersecting, boundingClientRect: { width, height } }) => {
      // It has just gone.
      if (!place.current) return;
      if (!isIntersecting) {
        // A page that is hidden has no sizes.
        if (width === 0) return;
        leave?.(height);
        if (!hasBeenNear || isInUse(place.current)) return;
      }
      hasBeenNear = true;
      // It isn't in view yet: scrolling goes first.
      startTransition(() => setNear(isIntersecting));
    });
  }, [place, reach]);
  return isNear;
}
