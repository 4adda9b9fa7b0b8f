import { type ReactNode, useContext, useLayoutEffect, useState } from 'react';
import { createPortal } from 'react-dom';
import { StackContext } from './useViews';

/** A navigation rail that stays beside all pages of the surrounding stack. */
export function StackRail({ children }: { children: ReactNode }) {
  const stack = useContext(StackContext)!;
  const [place, setPlace] = useState<HTMLElement | null>(null);
  useLayoutEffect(() => {
    setPlace(stack.railPlace);
    return stack.addRail();
  }, [stack]);
  return place && createPortal(children, place);
}
