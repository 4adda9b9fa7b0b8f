import { hiddenAfterScroll, hiddenAfterSnap } from '../../toolkit/navigation/collapse';

/** Selects the visible panels below the header. */
export const PANELS = '.tab-page:not([inert]), .panel-grid';
/** Selects all that scrolls below the header, including the columns of panel buttons. */
const SCROLLERS = `${PANELS}, .panel-selector-rail`;

/** Milliseconds from the last scroll until a half-visible header glides in or out, and how long it glides. */
const SNAP_DELAY = 150;
const GLIDE = 200;

/** The scroll position, without an iPhone's overscroll. */
const placeOf = ({ scrollTop, scrollHeight, clientHeight }: Element) =>
  Math.max(0, Math.min(scrollTop, scrollHeight - clientHeight));

const lowerHeightOf = (header: HTMLElement) =>
  header.querySelector<HTMLElement>('.panel-area-lower-header')?.offsetHeight ?? 0;

/** Keeps the header's height in CSS properties, so that panels leave room for it. */
export function measureHeader(header: HTMLElement | null) {
  if (!header) return;
  const { style } = header.parentElement!;
  const measure = () => {
    style.setProperty('--header-height', `${header.offsetHeight}px`);
    style.setProperty('--lower-height', `${lowerHeightOf(header)}px`);
  };
  measure();
  const observer = new ResizeObserver(measure);
  observer.observe(header);
  return () => observer.disconnect();
}

/**
 * Moves a header away while the panel below it is scrolled down, and back as soon as it is scrolled up. The lower part
 * of the header comes back only at the panel's top. Neighbouring panels that begin right below the header move with it.
 * Returns a function that stops all this.
 */
export function floatHeader(area: HTMLElement, isPinned: boolean): () => void {
  const header = area.firstElementChild as HTMLElement;
  const places = new Map([...area.querySelectorAll(PANELS)].map((panel) => [panel, placeOf(panel)]));
  const lowerHeight = () => lowerHeightOf(header);
  let hidden = 0;

  const hide = (pixels: number) => {
    hidden = pixels;
    area.style.setProperty('--hidden', `${hidden}px`);
  };

  hide(Math.min(lowerHeight(), ...places.values()));

  const barNow = () => {
    const height = header.offsetHeight;
    return { height, lowest: height - lowerHeight(), isPinned, isFloating: true };
  };
  /** Hides this many pixels of the header. Its lower part comes back only as far as the panel's top is in view. */
  const moveTo = (pixels: number, panel: Element) => {
    const covered = hidden;
    hide(Math.max(pixels, Math.min(hidden, places.get(panel)!, lowerHeight())));
    if (hidden === covered) return;
    for (const neighbour of area.querySelectorAll(SCROLLERS)) {
      if (neighbour === panel || neighbour.scrollTop > Math.max(hidden, covered + 1)) continue;
      neighbour.scrollTop = hidden;
      places.set(neighbour, placeOf(neighbour));
    }
  };

  let isLeaving = false;
  let isHeld = false;
  let scrolled: Element | undefined;
  let rest: ReturnType<typeof setTimeout>;
  let frame = 0;
  const stop = () => {
    clearTimeout(rest);
    cancelAnimationFrame(frame);
  };

  const follow = ({ target }: Event) => {
    const panel = target as Element;
    if (!panel.matches(PANELS)) return;
    const before = places.get(panel) ?? 0;
    const now = placeOf(panel);
    places.set(panel, now);
    // Ignores the scroll event of a neighbour that `moveTo` has moved.
    if (now === before) return;
    scrolled = panel;
    isLeaving = now > before;
    moveTo(hiddenAfterScroll(barNow(), hidden, before, now), panel);
    waitForRest();
  };
  const waitForRest = () => {
    stop();
    rest = setTimeout(snap, SNAP_DELAY);
  };
  const snap = () => {
    const bar = barNow();
    if (isHeld || !scrolled || hidden <= lowerHeight() || hidden >= bar.height) return;
    const panel = scrolled;
    const from = hidden;
    const to = Math.max(lowerHeight(), hiddenAfterSnap(bar, isLeaving, places.get(panel)!));
    const duration = matchMedia('(prefers-reduced-motion: reduce)').matches ? 1 : GLIDE;
    const start = performance.now();
    const step = (now: number) => {
      const left = Math.max(0, 1 - Math.max(0, now - start) / duration) ** 2;
      moveTo(Math.round(to + (from - to) * left), panel);
      if (left > 0) frame = requestAnimationFrame(step);
    };
    frame = requestAnimationFrame(step);
  };
  const hold = ({ touches }: TouchEvent) => {
    isHeld = touches.length > 0;
    if (!isHeld) waitForRest();
  };
  /** Shows the whole header when the keyboard focus moves into it. */
  const showFocus = ({ target }: FocusEvent) => {
    if (!(target as Element).matches(':focus-visible')) return;
    stop();
    hide(0);
  };

  const listening = new AbortController();
  const { signal } = listening;
  area.addEventListener('scroll', follow, { capture: true, passive: true, signal });
  for (const type of ['touchstart', 'touchend', 'touchcancel'] as const) {
    area.addEventListener(type, hold, { passive: true, signal });
  }
  header.addEventListener('focusin', showFocus, { signal });
  return () => {
    listening.abort();
    stop();
  };
}
