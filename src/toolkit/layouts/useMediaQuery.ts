import { createContext, useContext, useSyncExternalStore } from 'react';

/** Wide enough for two pages side by side. Style sheets ask the same of the container `screen`. */
export const wideWindow = '(width >= 720px)';

/** Width of the simulated device around a component, in pixels; null in the editor itself. */
export const DeviceWidthContext = createContext<number | null>(null);

/** Only a width is compared with the simulated device; the window answers the other queries. */
type ScreenQuery = `(width >= ${number}px)` | `(height >= ${number}px)` | `(prefers-${string})`;

/** Whether a media query matches the simulated device around the component, or else the window. */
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
