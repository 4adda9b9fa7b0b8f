export interface Box {
  left: number;
  top: number;
  width: number;
  height: number;
}

/** Between an overlay and the edges of the application. */
export const MARGIN = 8;

/** The place nearest to the wanted one at which all of an overlay is seen, or its beginning where it is too large. */
export const clampInside = (wanted: number, size: number, room: number) =>
  Math.max(MARGIN, Math.min(wanted, room - size - MARGIN));
