import { createContext, type UIEvent, useContext, useState, useSyncExternalStore } from 'react';
import { indexOfEdited } from '../navigation/edited';
import { DeviceWidthContext } from './useMediaQuery';

/** So many pixels are scrolled before a strip looks which of its columns are near. */
const NOTICED = 100;

// biome-ignore lint/style/noRestrictedGlobals: that of a simulated device comes first
const widthOfWindow = () => innerWidth;

function followWindow(onChange: () => void) {
  addEventListener('resize', onChange);
  return () => removeEventListener('resize', onChange);
}

/** How wide a strip can be, in pixels, where that is less than the window or the device has. */
export const WidestStrip = createContext(Infinity);

/** No strip is wider than the window or the device on which it stands, so its first frame needs no measuring. */
function useScreenWidth(): number {
  const windowWidth = useSyncExternalStore(followWindow, widthOfWindow, widthOfWindow);
  return Math.min(useContext(DeviceWidthContext) ?? windowWidth, useContext(WidestStrip));
}

export interface Columns {
  /** Tiles in a column. */
  rows: number;
  /** From the beginning of a column to that of the next, in pixels. */
  step: number;
  /** What stands before the first column. */
  lead: number;
}

/**
 * Which columns of a strip to build: those that can be seen, one more on both sides for the eye and for screen readers,
 * and all from there to what is edited. None goes while the focus is in one.
 */
export function useNearColumns(items: readonly unknown[], { rows, step, lead }: Columns) {
  const screen = useScreenWidth();
  const [{ low, high }, setScrolled] = useState({ low: 0, high: 0 });
  const count = Math.ceil(items.length / rows);
  const columnAt = (pixels: number) => Math.floor((pixels - lead) / Math.max(1, step));
  const from = Math.min(count, Math.max(0, columnAt(low) - 1));
  const to = Math.max(from, Math.min(count, columnAt(high + NOTICED + screen) + 2));
  const edited = indexOfEdited(items);
  const editedColumn = Math.floor(edited / rows);

  const followScroll = ({ currentTarget: strip }: UIEvent<HTMLElement>) => {
    const place = Math.floor(strip.scrollLeft / NOTICED) * NOTICED;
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
