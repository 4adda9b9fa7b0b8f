import { type RefObject, useLayoutEffect, useState } from 'react';

let heights = new WeakMap<object, number>();
const subjects = new WeakMap<Element, object>();
let observer: ResizeObserver | undefined;

/** Forgets all heights when the window gets another width, because rows then wrap differently. */
function followWindow() {
  const { documentElement } = document;
  let width = documentElement.clientWidth;
  addEventListener('resize', () => {
    if (documentElement.clientWidth === width) return;
    width = documentElement.clientWidth;
    heights = new WeakMap();
  });
}

function remember(entries: readonly ResizeObserverEntry[]) {
  for (const { target, contentRect } of entries) {
    if (contentRect.height > 0) heights.set(subjects.get(target)!, contentRect.height);
  }
}

/**
 * The height in pixels that an element had when it last showed the same subject, so that it can keep this space free
 * until its content is drawn again. Undefined the first time.
 */
export function useRememberedHeight(place: RefObject<HTMLElement | null>, subject: object): number | undefined {
  const [height] = useState(() => heights.get(subject));
  useLayoutEffect(() => {
    const element = place.current!;
    subjects.set(element, subject);
    if (!observer) {
      observer = new ResizeObserver(remember);
      followWindow();
    }
    observer.observe(element);
    return () => observer!.unobserve(element);
  }, [place, subject]);
  return height;
}
