import { createContext, type RefObject, useContext, useLayoutEffect } from 'react';

interface Place {
  /** The index of the last row that begins above the visible part of the panel. */
  row: number;
  /** How many pixels of that row are above the visible part. */
  above: number;
}

/**
 * The scroll positions of panels. When the layout changes, as on a tablet that is turned, panels are built anew and
 * scrolled back to them.
 */
export const PanelPlaces = createContext(new Map<string, Place>());

/** Scrolls a panel to where the owner has left it. Returns whether it was left below its top. */
export function usePanelPlace(panel: RefObject<HTMLElement | null>, name: string): boolean {
  const places = useContext(PanelPlaces);

  useLayoutEffect(() => {
    const element = panel.current!;
    const place = places.get(name);
    const top = place && topsOfRows(element)[place.row];
    if (top !== undefined) element.parentElement!.scrollTop += top + place!.above - topInView(element);
    return () => {
      const edge = topInView(element);
      const tops = topsOfRows(element);
      const row = tops.findLastIndex((it) => it < edge);
      if (row < 0) places.delete(name);
      else places.set(name, { row, above: edge - tops[row]! });
    };
  }, [places, panel, name]);

  return places.has(name);
}

const topsOfRows = (panel: Element) =>
  [...panel.querySelectorAll('.theme-row')].map((row) => row.getBoundingClientRect().top);

/** The upper edge of a panel's visible part, which is below the header if there is one. */
function topInView(panel: Element): number {
  const area = panel.closest('.panel-area')!;
  const header = area.querySelector('.panel-area-frosted');
  return Math.max(area.getBoundingClientRect().top, header?.getBoundingClientRect().bottom ?? 0);
}
