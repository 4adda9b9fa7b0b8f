import { type RefObject, useLayoutEffect, useState } from 'react';

/** What follows from an element's size, as the number of its columns. `follows` stays the same function. */
export function useFromSize<Value>(
  element: RefObject<HTMLElement | null>,
  follows: (width: number, height: number) => Value,
): Value {
  const [value, setValue] = useState(() => follows(0, 0));
  useLayoutEffect(() => {
    const measured = element.current!;
    const measure = () => setValue(follows(measured.clientWidth, measured.clientHeight));
    measure();
    const observer = new ResizeObserver(measure);
    observer.observe(measured);
    return () => observer.disconnect();
  }, [element, follows]);
  return value;
}
