import { type ReactNode, useRef, useState } from 'react';
import { useIsNear } from './useIsNear';
import { useRememberedHeight } from './useRememberedHeight';

export interface WhileNearProps {
  /** What the content shows, such as a panel. When it is shown again, its place has the right height from the start. */
  subject: object;
  /** Estimated height of the content before it is first drawn, in pixels. */
  estimatedHeight: number;
  children: ReactNode;
}

/** Draws its content only while that is near the view, and else keeps an empty space of the same height. */
export function WhileNear({ subject, estimatedHeight, children }: WhileNearProps) {
  const place = useRef<HTMLDivElement>(null);
  const [height, setHeight] = useState(useRememberedHeight(place, subject) ?? estimatedHeight);
  const isNear = useIsNear(place, setHeight);
  return (
    <div ref={place} style={{ height: isNear ? undefined : height }}>
      {isNear && children}
    </div>
  );
}
