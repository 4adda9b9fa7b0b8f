import { type ReactNode, useRef, useState } from 'react';
import { useIsNear } from './useIsNear';

export interface WhileNearProps {
  /** Estimated height of the content before it is drawn, in pixels. */
  likelyHeight: number;
  children: ReactNode;
}

/** Draws its content only while that is near the view, and else keeps an empty space of the same height. */
export function WhileNear({ likelyHeight, children }: WhileNearProps) {
  const place = useRef<HTMLDivElement>(null);
  const [height, setHeight] = useState(likelyHeight);
  const isNear = useIsNear(place, setHeight);
  return (
    <div ref={place} style={{ height: isNear ? undefined : height }}>
      {isNear && children}
    </div>
  );
}
