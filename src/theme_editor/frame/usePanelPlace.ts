import { createContext, type RefObject, useContext, useLayoutEffect } from 'react';

interface Place {
  /** The last that begins above what is in view. */
  row: number;
  /** How much of it is above, in pixels. */
  above: number;
}

/** Where panels were left. A window that gets another arrangement, as a tablet that is turned, builds them anew. */
export const PanelPlaces = createContext(new Map<string, Place>());

/** Brings a panel back to the row that was the first in view, and gives whether there is one. */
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

/** Under the header, if there is one. */
function topInView(panel: Element): number {
  const room = panel.closest('.panel-room')!;
  const header = room.querySelector('.panel-room-frosted');
  return Math.max(room.getBoundingClientRect().top, header?.getBoundingClientRect().bottom ?? 0);
}
