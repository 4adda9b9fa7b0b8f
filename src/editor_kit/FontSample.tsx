import { useEffect, useState } from 'react';
import { textStyleForFamily } from '../catalogues/fonts/textStyleForFamily';

const LOAD_DELAY_MS = 300;

/** The font loads after a delay, so that scrolling past samples loads none. */
export function FontSample({ family }: { family: string }) {
  const [usesFont, setUsesFont] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setUsesFont(true), LOAD_DELAY_MS);
    return () => clearTimeout(timer);
  }, []);
  return <span style={usesFont ? textStyleForFamily(family) : undefined}>Almost before we knew it</span>;
}
