import { scrollerOf } from './scrollerOf';

/*
 * What is far from view isn't drawn, so that pages and lists may hold thousands of things. Which way to take for
 *
 * - entries of one size to pick from, in a place that scrolls by itself: `VirtualList`, `VirtualGrid`. Where it is scrolled
 *   to says what to draw, so their number costs nothing.
 * - entries that the shop sends page by page, and long lists of radio buttons: `LoadMoreList`. It grows and drops nothing.
 * - rows to put in order: `ReorderList`.
 * - tiles in a page that scrolls: `TileRows`, `TileGrid`, or `NearTiles` with a grid of your own; in a strip that scrolls
 *   sideways: `TileStrip`, `SidewaysGrid`.
 * - anything else that is large, such as a panel: `WhileNear`, or `useIsNear` in a component that keeps its own room.
 * - what is soon built, but costs time whenever the theme changes: `content-visibility: auto` in its style sheet.
 */

/** What shows the page of an element: a simulated device, or the window. */
export const screenOf = (element: Element) => element.closest('.page-stack') ?? element.ownerDocument.documentElement;

const listeners = new WeakMap<Element, (entry: IntersectionObserverEntry) => void>();
const observers = new WeakMap<Node, IntersectionObserver>();

const tellAll = (entries: IntersectionObserverEntry[]) => {
  for (const entry of entries) listeners.get(entry.target)?.(entry);
};

/** A list watches all its rows, so they share one. */
function observerFor(element: HTMLElement, reach: number): IntersectionObserver {
  // Told of no scroller, it takes what lies beyond the edge of a page or of a simulated device for far away.
  const root = reach > 0 ? scrollerOf(element) : screenOf(element);
  const observer = observers.get(root) ?? new IntersectionObserver(tellAll, { root, rootMargin: `${100 * reach}%` });
  observers.set(root, observer);
  return observer;
}

/**
 * Tells when an element comes within so many screens of what is in view, which is the same for all that a page holds, and
 * when it is further away again. Gives the function that ends it.
 */
export function watchNearness(
  element: HTMLElement,
  reach: number,
  tell: (entry: IntersectionObserverEntry) => void,
): () => void {
  const observer = observerFor(element, reach);
  listeners.set(element, tell);
  observer.observe(element);
  return () => observer.unobserve(element);
}
