import { type ReactNode, useRef, useState } from 'react';
import { useIsNear } from './useIsNear';

export interface WhileNearProps {
  /** How high the content is thought to be until it is seen, in pixels. */
  likelyHeight: number;
  children: ReactNode;
}

/** Holds its content while that is near what is in view, and else only the room for it. */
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
