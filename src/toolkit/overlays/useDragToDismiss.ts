import { type PointerEvent, type RefObject, useRef } from 'react';

/** An overlay closes when it is dragged beyond this distance in pixels, or half its size, or is flung at this speed. */
const DISTANCE = 80;
const PIXELS_PER_MS = 0.4;
/** In pixels: even a finger that only taps moves this much. */
const SLACK = 8;

/**
 * Lets an overlay follow the finger towards the edge that it came from. The returned listeners belong on the part that
 * is dragged.
 */
export function useDragToDismiss(
  overlay: RefObject<HTMLElement | null>,
  edge: 'bottom' | 'start' | 'end',
  onAway: () => void,
) {
  const start = useRef<PointerEvent | null>(null);

  /** Distance in pixels that the finger has moved towards the edge; 0 in the opposite direction. */
  function wayOf({ clientX, clientY }: PointerEvent, from: PointerEvent) {
    if (edge === 'bottom') return Math.max(0, clientY - from.clientY);
    const isLeft = (edge === 'start') !== overlay.current!.matches(':dir(rtl)');
    return isLeft ? Math.min(0, clientX - from.clientX) : Math.max(0, clientX - from.clientX);
  }
  function letGo() {
    start.current = null;
    const { style } = overlay.current!;
    overlay.current!.animate({ translate: [style.translate || 'none', 'none'] }, 150);
    style.translate = '';
  }

  return {
    onPointerDown(event: PointerEvent<HTMLElement>) {
      start.current = event;
    },
    onPointerMove(event: PointerEvent<HTMLElement>) {
      if (!start.current) return;
      // The mouse button was released outside the window.
      if (event.buttons === 0) return letGo();
      const way = wayOf(event, start.current);
      if (Math.abs(way) > SLACK) event.currentTarget.setPointerCapture(event.pointerId);
      overlay.current!.style.translate = edge === 'bottom' ? `0 ${way}px` : `${way}px`;
    },
    onPointerUp(event: PointerEvent<HTMLElement>) {
      if (!start.current) return;
      const way = Math.abs(wayOf(event, start.current));
      const { offsetWidth, offsetHeight } = overlay.current!;
      const isFar = way > Math.min(DISTANCE, (edge === 'bottom' ? offsetHeight : offsetWidth) / 2);
      const isFlung = way > SLACK && way / (event.timeStamp - start.current.timeStamp) > PIXELS_PER_MS;
      if (!isFar && !isFlung) return letGo();
      start.current = null;
      onAway();
    },
    onPointerCancel: letGo,
  };
}
