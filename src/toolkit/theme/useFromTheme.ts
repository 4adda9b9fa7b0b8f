import { compareStructural, computed } from 'mobx';
import type { Theme } from './Theme';
import { useThemeSource } from './ThemeScope';

/** A value computed from the theme around an observer, which is redrawn only when that value changes. */
export function useFromTheme<Answer>(ask: (theme: Theme) => Answer): Answer {
  const theme = useThemeSource();
  return computed(() => ask(theme.get()), { equals: compareStructural }).get();
}
