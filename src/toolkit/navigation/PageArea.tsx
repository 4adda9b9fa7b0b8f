import { type ComponentProps, createContext, useState } from 'react';

/** The part of the page around a component, for what is drawn at that part's edge. */
export const PageAreaContext = createContext<HTMLElement | null>(null);

/** A part of a page that scrolls by itself, with what floats over it. */
export function PageArea(area: ComponentProps<'div'>) {
  const [element, setElement] = useState<HTMLElement | null>(null);
  return (
    <PageAreaContext value={element}>
      <div {...area} ref={setElement} />
    </PageAreaContext>
  );
}
