const listeners = new WeakMap<Element, (entry: IntersectionObserverEntry) => void>();
let observer: IntersectionObserver | undefined;

/**
 * Tells when an element comes within a screen of what is in view, and when it is further away again. Gives the function
 * that ends it. A list watches all its rows, so they share one observer.
 */
export function watchNearness(element: Element, tell: (entry: IntersectionObserverEntry) => void): () => void {
  observer ??= new IntersectionObserver(
    (entries) => {
      for (const entry of entries) listeners.get(entry.target)?.(entry);
    },
    { scrollMargin: '100%' } as IntersectionObserverInit,
  );
  listeners.set(element, tell);
  observer.observe(element);
  return () => observer!.unobserve(element);
}
