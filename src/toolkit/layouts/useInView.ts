import { createContext, type RefObject, useContext, useEffect, useState } from 'react';

const MARGIN = '100px';

/** True around a picture of a page in which nothing may run: it counts as out of view. */
export const StandsStill = createContext(false);

/** True on a device that is out of view: nothing on it counts as in view until it comes back, as it was. */
export const PausedContext = createContext(false);

/** Whether any of the element can be seen, or will be after a little more scrolling. */
export function useInView(element: RefObject<Element | null>, margin = MARGIN): boolean {
  const standsStill = useContext(StandsStill);
  const isPaused = useContext(PausedContext);
  const [isInView, setInView] = useState(false);
  useEffect(() => {
    if (standsStill) return;
    const observer = new IntersectionObserver((entries) => setInView(entries.at(-1)!.isIntersecting), {
      rootMargin: margin,
      // For what scrolls in a page.
      scrollMargin: margin,
    } as IntersectionObserverInit);
    observer.observe(element.current!);
    return () => observer.disconnect();
  }, [element, standsStill, margin]);
  return isInView && !isPaused;
}
