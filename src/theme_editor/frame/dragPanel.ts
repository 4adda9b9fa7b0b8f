import type { PointerEvent } from 'react';
import { releasePresses } from '../../toolkit/lists/releasePresses';
import { abortOnInput } from '../../toolkit/navigation/abortOnInput';
import { PANELS } from './floatHeader';

/** A finger that moves fewer pixels than this has tapped the header, not dragged it. */
const SLOP = 10;
/** A panel doesn't glide on if the finger has rested for this many milliseconds before it is lifted. */
const PAUSE = 60;
/** The share of its speed that a gliding panel keeps each millisecond, as on a phone. */
const SPEED_KEPT_PER_MS = 0.998;
/** A gliding panel stops below this speed, in pixels per millisecond. */
const SLOWEST = 0.05;

/**
 * Scrolls the panel below the header when a finger drags the header up or down, because the header looks like a part of
 * that panel. Sideways drags are left to the browser, which scrolls the strips in the header.
 */
export function dragPanel({
  currentTarget: header,
  isPrimary,
  pointerType,
  pointerId,
  clientX,
  ...down
}: PointerEvent) {
  if (pointerType === 'mouse' || !isPrimary) return;
  const { ownerDocument } = header;
  const panel = panelBelow(header, clientX);
  if (!panel) return;
  let isDragged = false;
  let last = { y: down.clientY, time: down.timeStamp };
  let place = panel.scrollTop;
  let speed = 0;

  const moveBy = (pixels: number) => {
    place = Math.max(0, Math.min(place + pixels, panel.scrollHeight - panel.clientHeight));
    panel.scrollTop = place;
  };

  const listening = new AbortController();
  const listen = (
    type: 'pointermove' | 'pointerup' | 'pointercancel',
    react: (event: globalThis.PointerEvent) => void,
  ) =>
    ownerDocument.addEventListener(type, (event) => event.pointerId === pointerId && react(event), {
      capture: true,
      signal: listening.signal,
    });

  listen('pointermove', ({ clientX: x, clientY: y, timeStamp: time }) => {
    if (!isDragged) {
      if (Math.abs(y - last.y) < Math.max(SLOP, Math.abs(x - clientX))) return;
      isDragged = true;
      releasePresses(ownerDocument);
    } else {
      moveBy(last.y - y);
      speed = (speed + (last.y - y) / Math.max(1, time - last.time)) / 2;
    }
    last = { y, time };
  });
  listen('pointercancel', () => listening.abort());
  listen('pointerup', ({ timeStamp }) => {
    listening.abort();
    if (isDragged && timeStamp - last.time < PAUSE) glide();
  });

  /** Lets the panel glide until it stops, or until the owner touches, scrolls or types. */
  function glide() {
    let before = performance.now();
    let frame = requestAnimationFrame(function step(now) {
      const time = Math.max(0, now - before);
      before = now;
      speed *= SPEED_KEPT_PER_MS ** time;
      moveBy(speed * time);
      if (Math.abs(speed) > SLOWEST) frame = requestAnimationFrame(step);
    });
    abortOnInput(ownerDocument).signal.addEventListener('abort', () => cancelAnimationFrame(frame));
  }
}

/** The panel that lies below the header at this horizontal position. */
export function panelBelow(header: Element, x: number): Element | undefined {
  const panels = [...header.parentElement!.querySelectorAll(PANELS)];
  const isBelow = (panel: Element) => {
    const { left, right } = panel.getBoundingClientRect();
    return left <= x && x < right;
  };
  return panels.find(isBelow) ?? panels[0];
}
