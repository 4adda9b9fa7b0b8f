import { scrollerOf } from './scrollerOf';

/*
 * Pages and lists may hold thousands of tiles, so only those near the view are drawn. Which component to use for
 *
 * - entries of one size to pick from, in a list that scrolls by itself: `VirtualList`, `VirtualGrid`. The scroll
 *   position says what to draw, so any number of entries is fast.
 * - entries that the shop sends page by page, and long lists of radio buttons: `LoadMoreList`.
 * - rows that the owner puts in order: `ReorderList`.
 * - tiles in a page that scrolls: `TileRows`, `TileGrid`, or `NearTiles` with a grid of your own; in a strip that
 *   scrolls sideways: `TileStrip`, `SidewaysGrid`.
 * - anything else that is large, such as a panel: `WhileNear`, or `useIsNear` in a component that keeps its own height.
 * - content that is built fast, but slows down each change of the theme: `content-visibility: auto` in its style sheet.
 */

/** The screen that an element is part of: the nearest `.page-stack`, or the whole document. */
export const screenOf = (element: Element) => element.closest('.page-stack') ?? element.ownerDocument.documentElement;

const listeners = new WeakMap<Element, (entry: IntersectionObserverEntry) => void>();
const observers = new WeakMap<Node, IntersectionObserver>();

const tellAll = (entries: IntersectionObserverEntry[]) => {
  for (const entry of entries) {
    // On a hidden page every element measures 0, which says nothing about its place or its height.
    if (entry.isIntersecting || entry.boundingClientRect.width > 0) listeners.get(entry.target)?.(entry);
  }
};

/** All elements in a scroll container share one `IntersectionObserver`. */
function observerFor(element: HTMLElement, reach: number): IntersectionObserver {
  // `rootMargin` doesn't reach past the edge of a scroll container inside the root, so that container must be the root.
  const root = reach > 0 ? scrollerOf(element) : screenOf(element);
  const observer = observers.get(root) ?? new IntersectionObserver(tellAll, { root, rootMargin: `${100 * reach}%` });
  observers.set(root, observer);
  return observer;
}

/**
 * Calls `tell` when an element comes within `reach` screens of the view, and when it leaves that range. All elements in
 * a scroll container must have the same `reach`. Returns a function that stops watching.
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
