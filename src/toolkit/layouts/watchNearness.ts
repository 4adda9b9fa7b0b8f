import { scrollerOf } from './scrollerOf';

const listeners = new WeakMap<Element, (entry: IntersectionObserverEntry) => void>();
const observers = new WeakMap<Node, IntersectionObserver>();

const tellAll = (entries: IntersectionObserverEntry[]) => {
  for (const entry of entries) listeners.get(entry.target)?.(entry);
};

/** A list watches all its rows, so they share one. */
function observerFor(element: HTMLElement): IntersectionObserver {
  // Told of no scroller, it takes what lies beyond the edge of a page or of a simulated device for far away.
  const root = scrollerOf(element);
  const observer = observers.get(root) ?? new IntersectionObserver(tellAll, { root, rootMargin: '100%' });
  observers.set(root, observer);
  return observer;
}

/**
 * Tells when an element comes within a screen of what is in view, and when it is further away again. Gives the function
 * that ends it.
 */
export function watchNearness(element: HTMLElement, tell: (entry: IntersectionObserverEntry) => void): () => void {
  const observer = observerFor(element);
  listeners.set(element, tell);
  observer.observe(element);
  return () => observer.unobserve(element);
}
