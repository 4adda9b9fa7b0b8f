import type { Theme } from './Theme';

/** Computes a value once per theme, since many scopes show the same theme. A changed theme is a new object. */
export function memoizeByTheme<Answer>(workOut: (theme: Theme) => Answer): (theme: Theme) => Answer {
  const known = new WeakMap<Theme, Answer>();
  return (theme) => {
    if (!known.has(theme)) known.set(theme, workOut(theme));
    return known.get(theme)!;
  };
}
