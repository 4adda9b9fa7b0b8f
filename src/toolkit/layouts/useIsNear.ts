import { type RefObject, startTransition, useContext, useEffect, useLayoutEffect, useState } from 'react';
import { StillPictureContext } from './useInView';
import { screenOf, watchNearness } from './watchNearness';

function isInView(element: HTMLElement): boolean {
  const { top, bottom } = element.getBoundingClientRect();
  const screen = screenOf(element).getBoundingClientRect();
  return bottom > screen.top && top < screen.bottom;
}

const isHeard = (media: HTMLMediaElement) => !media.paused && !media.muted;

/**
 * Whether an element must be kept: it has the focus, is dragged, plays sound, or lies on a page that is covered by
 * another.
 */
const isInUse = (element: HTMLElement) =>
  element.matches(':focus-within, :has(> [data-dragging]), [inert] *') ||
  [...element.querySelectorAll<HTMLMediaElement>('video, audio')].some(isHeard);

/**
 * Whether to build an element's content: while it is less than a screen away from the view, or in use. `leave` receives
 * the element's height when it is far away, to keep that space free. A still picture of a page builds only what is
 * visible.
 */
export function useIsNear(place: RefObject<HTMLElement | null>, leave?: (height: number) => void): boolean {
  const [isNear, setNear] = useState(false);
  const reach = useContext(StillPictureContext) ? 0 : 1;

  useLayoutEffect(() => {
    if (isInView(place.current!)) setNear(true);
  }, [place]);

  // biome-ignore lint/correctness/useExhaustiveDependencies: `leave` does the same in every render
  useEffect(() => {
    let hasBeenNear = false;
    return watchNearness(place.current!, reach, ({ isIntersecting }) => {
      // The observer can still report an element that was just removed.
      if (!place.current) return;
      if (!isIntersecting) {
        // The observer's own height is that on the screen, where a simulated phone may be drawn smaller.
        leave?.(place.current.offsetHeight);
        if (!hasBeenNear || isInUse(place.current)) return;
      }
      hasBeenNear = true;
      // The content isn't in view yet, so building it must not hold up scrolling.
      startTransition(() => setNear(isIntersecting));
    });
  }, [place, reach]);
  return isNear;
}
