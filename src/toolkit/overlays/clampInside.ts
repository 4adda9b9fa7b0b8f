export interface Box {
  left: number;
  top: number;
  width: number;
  height: number;
}

/** Minimum distance in pixels between an overlay and the edge of the application. */
export const MARGIN = 8;

/** Moves an overlay inside the application, along one axis. If it is too large, its beginning stays visible. */
export const clampInside = (wanted: number, size: number, room: number) =>
  Math.max(MARGIN, Math.min(wanted, room - size - MARGIN));
