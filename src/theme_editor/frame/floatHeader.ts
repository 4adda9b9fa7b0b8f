import { hiddenAfterScroll } from '../../toolkit/navigation/collapse';

/** What the header leaves and comes back with. */
const PANELS = '.tab-page:not([inert]), .panel-grid';
/** All that scrolls under it and is in view. */
const SCROLLERS = `${PANELS}, .panel-selector-rail`;

/** Without the way that an iPhone lets a page go beyond its ends. */
const placeOf = ({ scrollTop, scrollHeight, clientHeight }: Element) =>
  Math.max(0, Math.min(scrollTop, scrollHeight - clientHeight));

/**
 * Lets a header leave with what is scrolled under it, and come back with the first scroll backwards; its lower part comes
 * back at the top only. What begins right under the header stays there while its neighbour is scrolled. Gives the function
 * that ends it.
 */
export function floatHeader(room: HTMLElement, isPinned: boolean): () => void {
  const header = room.firstElementChild as HTMLElement;
  const lower = header.querySelector<HTMLElement>('.panel-room-lower');
  const places = new Map([...room.querySelectorAll(PANELS)].map((panel) => [panel, placeOf(panel)]));
  const lowerHeight = () => lower?.offsetHeight ?? 0;
  let hidden = 0;

  const hide = (pixels: number) => {
    hidden = pixels;
    room.style.setProperty('--hidden', `${hidden}px`);
  };

  const measure = () => {
    room.style.setProperty('--header-height', `${header.offsetHeight}px`);
    room.style.setProperty('--lower-height', `${lowerHeight()}px`);
  };
  measure();
  const observer = new ResizeObserver(measure);
  observer.observe(header);
  hide(Math.min(lowerHeight(), ...places.values()));

  const follow = ({ target }: Event) => {
    const panel = target as Element;
    if (!panel.matches(PANELS)) return;
    const before = places.get(panel) ?? 0;
    const now = placeOf(panel);
    places.set(panel, now);
    const height = header.offsetHeight;
    const bar = { height, lowest: height - lowerHeight(), isPinned, isFloating: true };
    const covered = hidden;
    hide(Math.max(hiddenAfterScroll(bar, hidden, before, now), Math.min(hidden, now, lowerHeight())));
    if (hidden === covered) return;
    for (const neighbour of room.querySelectorAll(SCROLLERS)) {
      if (neighbour === panel || neighbour.scrollTop > covered + 1) continue;
      neighbour.scrollTop = hidden;
      places.set(neighbour, placeOf(neighbour));
    }
  };
  /** Who moves by keyboard comes into it wherever the panels are. */
  const showFocus = ({ target }: FocusEvent) => {
    if ((target as Element).matches(':focus-visible')) hide(0);
  };

  const listening = new AbortController();
  room.addEventListener('scroll', follow, { capture: true, passive: true, signal: listening.signal });
  header.addEventListener('focusin', showFocus, { signal: listening.signal });
  return () => {
    listening.abort();
    observer.disconnect();
  };
}
