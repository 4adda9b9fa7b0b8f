import { useEffect, useState } from 'react';
import { textStyleForFamily } from '../catalogues/fonts/textStyleForFamily';

const RESTING = 300;

/** The font loads after 300 ms, so that scrolling past samples loads none. */
export function FontSample({ family }: { family: string }) {
  const [isResting, setResting] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setResting(true), RESTING);
    return () => clearTimeout(timer);
  }, []);
  return <span style={isResting ? textStyleForFamily(family) : undefined}>Almost before we knew it</span>;
}
