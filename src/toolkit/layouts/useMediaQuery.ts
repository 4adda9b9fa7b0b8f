import { createContext, useContext, useSyncExternalStore } from 'react';

/** Has room for two pages side by side. The style sheets ask the same of the container `screen`. */
export const wideWindow = '(width >= 720px)';

/** How wide the simulated device is on which components stand; in the editor itself, nothing. */
export const DeviceWidthContext = createContext<number | null>(null);

/** What a simulated device can answer, too. */
type ScreenQuery = `(width >= ${number}px)` | `(height >= ${number}px)` | `(prefers-${string})`;

/** Follows the window or the device on which the component stands, or a wish of its owner: `useMediaQuery(wideWindow)`. */
export function useMediaQuery(query: ScreenQuery): boolean {
  const deviceWidth = useContext(DeviceWidthContext);
  const [, asked] = query.match(/^\(width >= (\d+)px\)$/) ?? [];
  const isTrueOfWindow = useSyncExternalStore(
    (onChange) => {
      const media = matchMedia(query);
      media.addEventListener('change', onChange);
      return () => media.removeEventListener('change', onChange);
    },
    () => matchMedia(query).matches,
  );
  return deviceWidth !== null && asked ? deviceWidth >= Number(asked) : isTrueOfWindow;
}
