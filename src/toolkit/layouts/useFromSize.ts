import { type RefObject, useLayoutEffect, useState } from 'react';

/** A value computed from an element's size, such as a number of columns. `compute` must be a stable function. */
export function useFromSize<Value>(
  element: RefObject<HTMLElement | null>,
  compute: (width: number, height: number) => Value,
): Value {
  const [value, setValue] = useState(() => compute(0, 0));
  useLayoutEffect(() => {
    const measured = element.current!;
    const measure = () => setValue(compute(measured.clientWidth, measured.clientHeight));
    measure();
    const observer = new ResizeObserver(measure);
    observer.observe(measured);
    return () => observer.disconnect();
  }, [element, compute]);
  return value;
}
