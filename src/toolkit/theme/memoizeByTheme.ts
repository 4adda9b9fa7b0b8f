import type { Theme } from './Theme';

/** Many scopes show the same theme, and each step of a dragged setting brings a new one: what follows from it is worked out once. */
export function memoizeByTheme<Answer>(workOut: (theme: Theme) => Answer): (theme: Theme) => Answer {
  const known = new WeakMap<Theme, Answer>();
  return (theme) => {
    if (!known.has(theme)) known.set(theme, workOut(theme));
    return known.get(theme)!;
  };
}
