import { reaction } from 'mobx';
import { useEffect, useState } from 'react';
import type { Argb } from '../../toolkit/theme/color';

const REST = 100;

/**
 * What is said of a colour, once it has stayed the same for a moment. To lay out letters takes longer than to paint, and
 * nobody reads them while they change.
 */
export function useColorText(color: () => Argb, say: (color: Argb) => string): string {
  const [text, setText] = useState(() => say(color()));
  useEffect(() => {
    let timer: ReturnType<typeof setTimeout>;
    const wait = () => {
      clearTimeout(timer);
      timer = setTimeout(() => setText(say(color())), REST);
    };
    const stop = reaction(() => [color(), say(color())], wait, { fireImmediately: true });
    return () => {
      stop();
      clearTimeout(timer);
    };
  }, [color, say]);
  return text;
}
