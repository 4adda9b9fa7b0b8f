import type { CSSProperties, ReactNode, PointerEvent as ReactPointerEvent } from 'react';
import { releasePresses } from '../lists/releasePresses';
import { lengthOf } from './sizes';
import './SidewaysScroll.css';

export interface SidewaysScrollProps {
  height: number;
  style?: CSSProperties;
  children: ReactNode;
}

/** A strip as wide as its content, up to the room there is; what is wider is scrolled, with a mouse by dragging it. */
export function SidewaysScroll({ height, style, children }: SidewaysScrollProps) {
  return (
    <div className="sideways-room">
      <div className="sideways-scroll" style={{ ...style, height: lengthOf(height) }} onPointerDown={dragWithMouse}>
        {children}
      </div>
    </div>
  );
}

function dragWithMouse({ currentTarget: strip, clientX, pointerType, button }: ReactPointerEvent<HTMLElement>) {
  if (pointerType !== 'mouse' || button !== 0) return;
  const { ownerDocument } = strip;
  const { scrollLeft } = strip;
  const listening = new AbortController();
  let isDragged = false;
  const listen = <Type extends keyof DocumentEventMap>(type: Type, react: (event: DocumentEventMap[Type]) => void) =>
    ownerDocument.addEventListener(type, react, { capture: true, signal: listening.signal });

  listen('pointermove', (event) => {
    if (!isDragged && Math.abs(event.clientX - clientX) < 6) return;
    if (!isDragged) releasePresses(ownerDocument);
    isDragged = true;
    strip.scrollLeft = scrollLeft + clientX - event.clientX;
  });
  listen('dragstart', (event) => event.preventDefault());
  listen('click', (event) => isDragged && event.stopPropagation());
  // The click that ends a drag comes right after it.
  listen('pointerup', () => setTimeout(() => listening.abort()));
}
