import { createContext, type UIEvent, useContext, useState, useSyncExternalStore } from 'react';
import { indexOfEdited } from '../navigation/edited';
import { DeviceWidthContext } from './useMediaQuery';

/** Pixels to scroll before a strip checks again which columns are near. */
const SCROLL_STEP = 100;

// biome-ignore lint/style/noRestrictedGlobals: `useScreenWidth` puts the width of a simulated device first
const widthOfWindow = () => innerWidth;

function followWindow(onChange: () => void) {
  addEventListener('resize', onChange);
  return () => removeEventListener('resize', onChange);
}

/** The greatest width of a strip in pixels, where it is less than that of the window or device. */
export const MaxStripWidthContext = createContext(Infinity);

/** The greatest width that a strip can have. It is known without measuring, so the first frame comes sooner. */
function useScreenWidth(): number {
  const windowWidth = useSyncExternalStore(followWindow, widthOfWindow, widthOfWindow);
  return Math.min(useContext(DeviceWidthContext) ?? windowWidth, useContext(MaxStripWidthContext));
}

export interface Columns {
  /** Tiles in a column. */
  rows: number;
  /** Distance from the start of one column to the start of the next, in pixels. */
  step: number;
  /** Space before the first column, in pixels. */
  lead: number;
}

/**
 * Which columns of a strip to build: the visible ones, one more on each side for smooth scrolling and for screen
 * readers, and all up to the tile that is being edited. While the focus is in the strip, no column is removed.
 */
export function useNearColumns(items: readonly unknown[], { rows, step, lead }: Columns) {
  const screen = useScreenWidth();
  const [{ low, high }, setScrolled] = useState({ low: 0, high: 0 });
  const count = Math.ceil(items.length / rows);
  const columnAt = (pixels: number) => Math.floor((pixels - lead) / Math.max(1, step));
  const from = Math.min(count, Math.max(0, columnAt(low) - 1));
  const to = Math.max(from, Math.min(count, columnAt(high + SCROLL_STEP + screen) + 2));
  const edited = indexOfEdited(items);
  const editedColumn = Math.floor(edited / rows);

  const followScroll = ({ currentTarget: strip }: UIEvent<HTMLElement>) => {
    const place = Math.floor(strip.scrollLeft / SCROLL_STEP) * SCROLL_STEP;
    const isFocused = strip.matches(':focus-within');
    setScrolled((was) => {
      const now = isFocused
        ? { low: Math.min(was.low, place), high: Math.max(was.high, place) }
        : { low: place, high: place };
      return now.low === was.low && now.high === was.high ? was : now;
    });
  };
  return {
    count,
    from: edited < 0 ? from : Math.min(from, editedColumn),
    to: edited < 0 ? to : Math.max(to, editedColumn + 1),
    followScroll,
  };
}
