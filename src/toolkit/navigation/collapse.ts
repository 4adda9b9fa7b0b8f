export interface CollapsingBar {
  /** While the page is at its top. */
  height: number;
  /** What stays: the title's row, and the strip under it. */
  lowest: number;
  isPinned: boolean;
  isFloating: boolean;
}

const mostHidden = ({ height, lowest, isPinned }: CollapsingBar) => (isPinned ? height - lowest : height);

/** How much of the bar is hidden when the page scrolls on. A floating bar comes back with any scroll upwards. */
export function hiddenAfterScroll(bar: CollapsingBar, hidden: number, before: number, now: number): number {
  const wanted = bar.isFloating ? hidden + now - before : now;
  return Math.max(0, Math.min(wanted, now, mostHidden(bar)));
}

/** A bar that snaps is never left half open: it goes on as the page went last, but never off a page's top. */
export function hiddenAfterSnap(bar: CollapsingBar, isLeaving: boolean, now: number): number {
  const most = mostHidden(bar);
  return isLeaving && now >= most ? most : 0;
}
