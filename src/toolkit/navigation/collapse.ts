export interface CollapsingBar {
  /** The bar's height at the top of the page. */
  height: number;
  /** The height of the title's row and of the strip below it, which a pinned bar keeps. */
  lowest: number;
  isPinned: boolean;
  isFloating: boolean;
}

const mostHidden = ({ height, lowest, isPinned }: CollapsingBar) => (isPinned ? height - lowest : height);

/** Returns the hidden pixels of a bar after a scroll. A floating bar comes back with any scroll upwards. */
export function hiddenAfterScroll(bar: CollapsingBar, hidden: number, before: number, now: number): number {
  const wanted = bar.isFloating ? hidden + now - before : now;
  return Math.max(0, Math.min(wanted, now, mostHidden(bar)));
}

/** A snapping bar opens or hides completely, as the page last scrolled. At the page's top it always opens. */
export function hiddenAfterSnap(bar: CollapsingBar, isLeaving: boolean, now: number): number {
  const most = mostHidden(bar);
  return isLeaving && now >= most ? most : 0;
}
