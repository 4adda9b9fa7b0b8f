import { createContext, type RefObject, useContext, useEffect, useState } from 'react';

const MARGIN = '100px';

/** True around a picture of a page in which nothing may run: it counts as out of view. */
export const StandsStill = createContext(false);

/** Whether any of the element can be seen, or will be after a little more scrolling. */
export function useInView(element: RefObject<Element | null>): boolean {
  const standsStill = useContext(StandsStill);
  const [isInView, setInView] = useState(false);
  useEffect(() => {
    if (standsStill) return;
    const observer = new IntersectionObserver((entries) => setInView(entries.at(-1)!.isIntersecting), {
      rootMargin: MARGIN,
      // For what scrolls in a page.
      scrollMargin: MARGIN,
    } as IntersectionObserverInit);
    observer.observe(element.current!);
    return () => observer.disconnect();
  }, [element, standsStill]);
  return isInView;
}
