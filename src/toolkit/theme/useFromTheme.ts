import { compareStructural, computed } from 'mobx';
import { useContext } from 'react';
import { PausedContext } from '../layouts/useInView';
import type { Theme } from './Theme';
import { useThemeSource } from './ThemeScope';

/**
 * A value computed from the theme around an observer, which is redrawn only when that value changes. Out of view, it
 * waits until a dragged setting rests.
 */
export function useFromTheme<Answer>(ask: (theme: Theme) => Answer): Answer {
  const source = useThemeSource();
  const theme = useContext(PausedContext) ? source.applied : source;
  return computed(() => ask(theme.get()), { equals: compareStructural }).get();
}
