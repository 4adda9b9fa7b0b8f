import { useEffect, useState } from 'react';
import { textStyleForFamily } from '../catalogues/fonts/textStyleForFamily';

const RESTING = 300;

/** A line in its font. One that only flies by, in a list that is scrolled, fetches nothing. */
export function FontSample({ family }: { family: string }) {
  const [isResting, setResting] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setResting(true), RESTING);
    return () => clearTimeout(timer);
  }, []);
  return <span style={isResting ? textStyleForFamily(family) : undefined}>Almost before we knew it</span>;
}
