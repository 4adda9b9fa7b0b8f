import { type PointerEvent, type RefObject, useRef } from 'react';

/** Let go beyond this distance or half its size, or while it moves this fast, an overlay goes. */
const DISTANCE = 80;
const PIXELS_PER_MS = 0.4;
/** A finger that taps moves a little, too. */
const SLACK = 8;

/**
 * An overlay follows the finger towards the edge that it came from. The returned listeners belong to the part by which
 * it is dragged.
 */
export function useDragToDismiss(
  overlay: RefObject<HTMLElement | null>,
  edge: 'bottom' | 'start' | 'end',
  onAway: () => void,
) {
  const start = useRef<PointerEvent | null>(null);

  /** How far the finger is from where it began; nothing in the other direction. */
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
      // The mouse was let go somewhere else.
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
