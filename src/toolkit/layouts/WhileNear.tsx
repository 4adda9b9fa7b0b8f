import { type ReactNode, useRef, useState } from 'react';
import { useIsNear } from './useIsNear';

export interface WhileNearProps {
  /** Estimated height of the content before it is drawn, in pixels. */
  estimatedHeight: number;
  children: ReactNode;
}

/** Draws its content only while that is near the view, and else keeps an empty space of the same height. */
export function WhileNear({ estimatedHeight, children }: WhileNearProps) {
  const place = useRef<HTMLDivElement>(null);
  const [height, setHeight] = useState(estimatedHeight);
  const isNear = useIsNear(place, setHeight);
  return (
    <div ref={place} style={{ height: isNear ? undefined : height }}>
      {isNear && children}
    </div>
  );
}
