import { type RefObject, useEffect, useState } from 'react';

const MARGIN = '100px';

/** Whether any of the element can be seen, or will be after a little more scrolling. */
export function useInView(element: RefObject<Element | null>): boolean {
  const [isInView, setInView] = useState(false);
  useEffect(() => {
    const observer = new IntersectionObserver((entries) => setInView(entries.at(-1)!.isIntersecting), {
      rootMargin: MARGIN,
      // For what scrolls in a page.
      scrollMargin: MARGIN,
    } as IntersectionObserverInit);
    observer.observe(element.current!);
    return () => observer.disconnect();
  }, [element]);
  return isInView;
}
