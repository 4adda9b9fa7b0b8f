import { useSyncExternalStore } from 'react';

/** Follows the window, a theme preference or the kind of pointer: `useMediaQuery('(width >= 720px)')`. */
export const useMediaQuery = (query: string) =>
  useSyncExternalStore(
    (onChange) => {
      const media = matchMedia(query);
      media.addEventListener('change', onChange);
      return () => media.removeEventListener('change', onChange);
    },
    () => matchMedia(query).matches,
  );
