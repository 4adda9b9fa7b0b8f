import { useSyncExternalStore } from 'react';

/** Has room for two pages side by side. The style sheets ask the same. */
export const wideWindow = '(width >= 720px)';

/** Follows the window, a theme preference or the kind of pointer: `useMediaQuery(wideWindow)`. */
export const useMediaQuery = (query: string) =>
  useSyncExternalStore(
    (onChange) => {
      const media = matchMedia(query);
      media.addEventListener('change', onChange);
      return () => media.removeEventListener('change', onChange);
    },
    () => matchMedia(query).matches,
  );
