/*
 * Shows a navigation bar that keeps its own selection, for whichever destinations it is given.
 */
import { useState } from 'react';
import type { Destination } from '../../../../toolkit/navigation/Destinations';
import { NavigationBar } from '../../../../toolkit/navigation/NavigationBar';
import { BarSamples } from '../../../../toolkit/samples/Samples';

interface M3NavigationBarProps {
  destinations: readonly Destination[];
  /** The index of the destination that is selected at first. */
  first?: number;
}

export function M3NavigationBar({ destinations, first = 0 }: M3NavigationBarProps) {
  // The first index is read only when the component mounts. Passing another one later doesn't move
  // the selection.
  const [selected, onSelect] = useState(first);
  return (
    <BarSamples>
      <NavigationBar {...{ destinations, selected, onSelect }} />
    </BarSamples>
  );
}
