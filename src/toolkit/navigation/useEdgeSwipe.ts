import { type PointerEvent, useRef } from 'react';

const EDGE = 24;
const WAY = 24;

/** A swipe that comes in over the edge where a line of text starts. */
export function useEdgeSwipe(onSwipe: () => void) {
  const start = useRef<number | null>(null);
  const fromEdge = ({ clientX, currentTarget }: PointerEvent<HTMLElement>) => {
    const { left, right } = currentTarget.getBoundingClientRect();
    return currentTarget.matches(':dir(rtl)') ? right - clientX : clientX - left;
  };
  return {
    onPointerDown: (event: PointerEvent<HTMLElement>) => {
      const way = fromEdge(event);
      start.current = way < EDGE ? way : null;
    },
    onPointerMove: (event: PointerEvent<HTMLElement>) => {
      if (start.current === null || fromEdge(event) - start.current < WAY) return;
      start.current = null;
      onSwipe();
    },
    onPointerUp: () => {
      start.current = null;
    },
  };
}
