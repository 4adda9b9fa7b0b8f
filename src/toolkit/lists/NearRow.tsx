import { type ReactNode, useRef, useState } from 'react';
import { useIsNear } from '../layouts/useIsNear';

const ESTIMATED_HEIGHT = 64;

export interface NearRowProps {
  /** For the first rows, so that most lists are complete from the start. */
  isAlwaysDrawn: boolean;
  children: ReactNode;
}

/** A row of a long list. Far from the viewport it is empty, and only keeps its space. */
export function NearRow({ isAlwaysDrawn, children }: NearRowProps) {
  const row = useRef<HTMLLIElement>(null);
  const [height, setHeight] = useState(ESTIMATED_HEIGHT);
  const isDrawn = useIsNear(row, setHeight) || isAlwaysDrawn;
  return (
    <li ref={row} style={isDrawn ? undefined : { height }}>
      {isDrawn && children}
    </li>
  );
}
