import { type PointerEvent, type RefObject, useRef } from 'react';

/** Let go beyond this distance, or while it moves this fast, an overlay goes. */
const DISTANCE = 80;
const PIXELS_PER_MS = 0.4;
/** A finger that taps moves a little, too. */
const SLACK = 8;

interface Drag {
  x: number;
  y: number;
  time: number;
}

/** An overlay follows the finger towards its edge. The returned listeners belong to the part where it is dragged. */
export function useDragAway(
  overlay: RefObject<HTMLElement | null>,
  edge: 'bottom' | 'left' | 'right',
  onAway: () => void,
) {
  const start = useRef<Drag | null>(null);
  const travelled = ({ clientX, clientY }: PointerEvent, { x, y }: Drag) =>
    Math.max(0, { bottom: clientY - y, left: x - clientX, right: clientX - x }[edge]);

  const letGo = () => {
    start.current = null;
    const { style } = overlay.current!;
    overlay.current!.animate({ translate: [style.translate, '0'] }, 150);
    style.translate = '';
  };

  return {
    onPointerDown(event: PointerEvent<HTMLElement>) {
      start.current = { x: event.clientX, y: event.clientY, time: event.timeStamp };
    },
    onPointerMove(event: PointerEvent<HTMLElement>) {
      if (!start.current) return;
      const way = travelled(event, start.current);
      if (way > SLACK) event.currentTarget.setPointerCapture(event.pointerId);
      overlay.current!.style.translate = {
        bottom: `0 ${way}px`,
        left: `${-way}px`,
        right: `${way}px`,
      }[edge];
    },
    onPointerUp(event: PointerEvent<HTMLElement>) {
      if (!start.current) return;
      const way = travelled(event, start.current);
      const isFlung = way > SLACK && way / (event.timeStamp - start.current.time) > PIXELS_PER_MS;
      if (way < DISTANCE && !isFlung) return letGo();
      start.current = null;
      onAway();
    },
    onPointerCancel: letGo,
  };
}
