import { type RefObject, useLayoutEffect, useState } from 'react';

/** A value that follows from an element's size, such as a number of columns. `follows` must be a stable function. */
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
