import { compareStructural, computed } from 'mobx';
import type { Theme } from './Theme';
import { useThemeSource } from './ThemeScope';

/** For observers: what follows from the theme around. They are drawn anew with the answer, not at each step of a dragged setting. */
export function useFromTheme<Answer>(ask: (theme: Theme) => Answer): Answer {
  const theme = useThemeSource();
  return computed(() => ask(theme.get()), { equals: compareStructural }).get();
}
