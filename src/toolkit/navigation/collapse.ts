export interface CollapsingBar {
  /** The bar's height at the top of the page. */
  height: number;
  /** The height of what a pinned bar keeps: the title's row and the strip below it. */
  lowest: number;
  isPinned: boolean;
  isFloating: boolean;
}

const mostHidden = ({ height, lowest, isPinned }: CollapsingBar) => (isPinned ? height - lowest : height);

/**
 * Returns how many pixels of the bar are hidden after a scroll from `before` to `now`. A floating bar comes back with
 * any scroll upwards.
 */
export function hiddenAfterScroll(bar: CollapsingBar, hidden: number, before: number, now: number): number {
  const wanted = bar.isFloating ? hidden + now - before : now;
  return Math.max(0, Math.min(wanted, now, mostHidden(bar)));
}

/**
 * A snapping bar is never left half open: it follows the last direction of scrolling, but always opens at the page's
 * top.
 */
export function hiddenAfterSnap(bar: CollapsingBar, isLeaving: boolean, now: number): number {
  const most = mostHidden(bar);
  return isLeaving && now >= most ? most : 0;
}
