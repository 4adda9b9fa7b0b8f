import { scrollerOf } from '../layouts/scrollerOf';
import { type CollapsingBar, hiddenAfterScroll, hiddenAfterSnap } from './collapse';

export interface CollapseOptions {
  /** Keeps the bar's title row at the top of the page. */
  isPinned: boolean;
  /** Brings the bar back with any scroll upwards. */
  isFloating: boolean;
  /** Opens or hides the bar only as a whole. Works only for floating bars. */
  isSnapping: boolean;
  /** Lets the bar grow when the page is pulled down at its top. */
  isStretching: boolean;
}

/** A pulled bar grows by this share of the pull, and by at most `MAX_PULL` pixels. */
const PULL_RATIO = 0.4;
const MAX_PULL = 120;

/** Tells the style sheet how much of a collapsing bar is hidden, and how far it is pulled. */
export function followScroll(bar: HTMLElement, options: CollapseOptions): () => void {
  const scroller = scrollerOf(bar);
  const row = bar.querySelector<HTMLElement>('.app-bar-row')!;
  const bottom = bar.querySelector<HTMLElement>('.collapsing-app-bar-bottom');
  const room = bar.querySelector<HTMLElement>('.collapsing-app-bar-room')!;
  let place = scroller.scrollTop;
  let isLeaving = false;
  let hidden = 0;

  const measured = (): CollapsingBar => ({
    ...options,
    height: room.offsetHeight,
    lowest: row.offsetTop + row.offsetHeight + (bottom?.offsetHeight ?? 0),
  });
  const hide = (pixels: number, { height, lowest }: CollapsingBar) => {
    hidden = pixels;
    bar.style.setProperty('--hidden', `${hidden}px`);
    bar.style.setProperty('--openness', `${Math.max(0, 1 - hidden / Math.max(1, height - lowest))}`);
    bar.toggleAttribute('data-scrolled', place > hidden);
  };

  const listening = new AbortController();
  const on = <Name extends keyof HTMLElementEventMap>(name: Name, does: (event: HTMLElementEventMap[Name]) => void) =>
    scroller.addEventListener(name, does, { passive: true, signal: listening.signal });

  on('scroll', () => {
    bar.removeAttribute('data-moving');
    const measures = measured();
    const before = place;
    place = scroller.scrollTop;
    if (place !== before) isLeaving = place > before;
    hide(hiddenAfterScroll(measures, hidden, before, place), measures);
  });
  if (options.isSnapping) {
    const snap = () => {
      const measures = measured();
      bar.setAttribute('data-moving', '');
      hide(hiddenAfterSnap(measures, isLeaving, place), measures);
    };
    let rest: ReturnType<typeof setTimeout>;
    if ('onscrollend' in scroller) on('scrollend', snap);
    else
      on('scroll', () => {
        clearTimeout(rest);
        rest = setTimeout(snap, 150);
      });
  }
  if (options.isStretching) {
    let way = 0;
    let touchedAt = 0;
    let rest: ReturnType<typeof setTimeout>;
    const pull = (by: number) => {
      way = scroller.scrollTop > 0 ? 0 : Math.max(0, way + by);
      bar.toggleAttribute('data-moving', way === 0);
      bar.style.setProperty('--pulled', `${Math.min(MAX_PULL, way * PULL_RATIO)}px`);
    };
    const letGo = () => pull(-way);
    on('touchstart', ({ touches }) => {
      touchedAt = touches[0]!.clientY;
    });
    on('touchmove', ({ touches }) => {
      pull(touches[0]!.clientY - touchedAt);
      touchedAt = touches[0]!.clientY;
    });
    on('touchend', letGo);
    on('touchcancel', letGo);
    on('wheel', ({ deltaY }) => {
      pull(-deltaY);
      clearTimeout(rest);
      rest = setTimeout(letGo, 100);
    });
  }
  return () => listening.abort();
}
