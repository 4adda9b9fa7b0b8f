import { type Box, clampInside, MARGIN } from './clampInside';

export interface MenuPlace {
  left: number;
  top: number;
  /** Scroll position of the entries in pixels. */
  scrolled: number;
}

/** Minimum distance in pixels from a menu's edge to the middle of its current entry, which is then fully visible. */
const ENTRY = 32;

/**
 * Places a menu so that its current entry covers the opener. A menu without a current entry goes below the opener, or
 * above it if there is more room. `current` is the middle of that entry, in pixels from the menu's top.
 */
export function placeMenu(opener: Box, menu: Box, room: Box, current?: number): MenuPlace {
  const start = opener.left + menu.width > room.width - MARGIN ? opener.left + opener.width - menu.width : opener.left;
  const left = clampInside(start, menu.width, room.width);
  const visible = Math.min(menu.height, room.height - 2 * MARGIN);

  if (current === undefined) {
    const below = opener.top + opener.height;
    const fitsBelow = below + visible <= room.height - MARGIN || room.height - below > opener.top;
    return { left, top: clampInside(fitsBelow ? below : opener.top - visible, visible, room.height), scrolled: 0 };
  }
  const middle = opener.top + opener.height / 2;
  const top = clampInside(middle - current, visible, room.height);
  const seenAt = Math.max(ENTRY, Math.min(middle - top, visible - ENTRY));
  return { left, top, scrolled: Math.max(0, Math.min(current - seenAt, menu.height - visible)) };
}
