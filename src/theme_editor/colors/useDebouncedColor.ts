import { reaction } from 'mobx';
import { useEffect, useState } from 'react';
import type { Argb } from '../../toolkit/theme/color';

const DEBOUNCE = 100;

/**
 * A colour once it has stayed the same for a moment, to say something of it. To find its name and lay out the letters
 * takes longer than to paint, and nobody reads them while they change.
 */
export function useDebouncedColor(color: () => Argb): Argb {
  const [resting, setResting] = useState(color);
  useEffect(() => {
    let timer: ReturnType<typeof setTimeout>;
    const wait = () => {
      clearTimeout(timer);
      timer = setTimeout(() => setResting(color()), DEBOUNCE);
    };
    const stop = reaction(color, wait, { fireImmediately: true });
    return () => {
      stop();
      clearTimeout(timer);
    };
  }, [color]);
  return resting;
}
