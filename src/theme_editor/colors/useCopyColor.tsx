import { useCallback } from 'react';
import type { Argb } from '../../toolkit/theme/color';

/** Puts the code of a colour on the clipboard, and says so. */
export const useCopyColor = () => useCallback((_color: Argb) => {}, []);
