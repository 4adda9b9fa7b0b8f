import { type PointerEvent, useRef } from 'react';

const MIN_SWIPE = 24;

/** Handlers for a strip at the page's edge, which report a swipe into the page. */
export function useEdgeSwipe(onSwipe: () => void) {
  const start = useRef<number | null>(null);
  const end = () => {
    start.current = null;
  };
  return {
    onPointerDown: ({ clientX }: PointerEvent) => {
      start.current = clientX;
    },
    onPointerMove: ({ clientX, currentTarget }: PointerEvent<HTMLElement>) => {
      if (start.current === null) return;
      const way = clientX - start.current;
      if ((currentTarget.matches(':dir(rtl)') ? -way : way) < MIN_SWIPE) return;
      end();
      onSwipe();
    },
    onPointerUp: end,
    onPointerCancel: end,
    // Chromium gives a touch that is close to a control to that control, unless it hits something that takes clicks.
    onClick: () => {},
  };
}
