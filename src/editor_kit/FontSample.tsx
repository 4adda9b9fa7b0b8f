import { useEffect, useState } from 'react';
import { textStyleForFamily } from '../catalogues/fonts/textStyleForFamily';

const RESTING = 300;

/** Loads its font after 300 ms, so that fonts that are only scrolled past aren't loaded. */
export function FontSample({ family }: { family: string }) {
  const [isResting, setResting] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setResting(true), RESTING);
    return () => clearTimeout(timer);
  }, []);
  return <span style={isResting ? textStyleForFamily(family) : undefined}>Almost before we knew it</span>;
}
