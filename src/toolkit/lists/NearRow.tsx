import { type ReactNode, useRef, useState } from 'react';
import { useIsNear } from '../layouts/useIsNear';

/** Number of rows that are always drawn, so that most lists are complete from the start. */
const FIRST_ROWS = 30;
const ESTIMATED_HEIGHT = 64;

export interface NearRowProps {
  /** The row's position in the list. */
  index: number;
  children: ReactNode;
}

/** A row of a long list. Far from the viewport it is empty, and only keeps its space. */
export function NearRow({ index, children }: NearRowProps) {
  const row = useRef<HTMLLIElement>(null);
  const [height, setHeight] = useState(ESTIMATED_HEIGHT);
  const isDrawn = useIsNear(row, setHeight) || index < FIRST_ROWS;
  return (
    <li ref={row} style={isDrawn ? undefined : { height }}>
      {isDrawn && children}
    </li>
  );
}
