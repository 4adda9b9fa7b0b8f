import { useEffect, useRef } from 'react';

/** Calls `act` after `value` has changed, but not after the first render. */
export function useOnChange(value: unknown, act: () => void) {
  const last = useRef(value);
  useEffect(() => {
    if (last.current === value) return;
    last.current = value;
    act();
  });
}
