import { createContext, type RefObject, useContext, useEffect, useState } from 'react';

const MARGIN = '100px';

/** True in a still picture of a page. Nothing may play there, so everything counts as out of view. */
export const StillPictureContext = createContext(false);

/** True on a simulated device that is out of view. Everything on it counts as out of view, too. */
export const PausedContext = createContext(false);

/** Whether any part of an element is in view, or less than `margin` away. */
export function useInView(element: RefObject<Element | null>, margin = MARGIN): boolean {
  const isStillPicture = useContext(StillPictureContext);
  const isPaused = useContext(PausedContext);
  const [isInView, setInView] = useState(false);
  useEffect(() => {
    if (isStillPicture) return;
    const observer = new IntersectionObserver((entries) => setInView(entries.at(-1)!.isIntersecting), {
      rootMargin: margin,
      // `rootMargin` has no effect inside scroll containers, `scrollMargin` has.
      scrollMargin: margin,
    } as IntersectionObserverInit);
    observer.observe(element.current!);
    return () => observer.disconnect();
  }, [element, isStillPicture, margin]);
  return isInView && !isPaused;
}
