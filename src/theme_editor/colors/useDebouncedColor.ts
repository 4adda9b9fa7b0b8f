import { reaction } from 'mobx';
import { useEffect, useState } from 'react';
import type { Argb } from '../../toolkit/theme/color';

const DEBOUNCE = 100;

/**
 * A colour that changes only after it has been stable for a moment, for its name and code. To look up the name and lay
 * out the text at each step would slow down a drag.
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
