import { useRef, useState, useSyncExternalStore } from 'react';
import { flushSync } from 'react-dom';
import { useEditorLayout } from './useEditorLayout';

const GLIDE = { duration: 246, easing: 'cubic-bezier(0.4, 0, 0.2, 1)' };

const windowWidth = () => document.documentElement.clientWidth;
function followWidth(onChange: () => void) {
  addEventListener('resize', onChange);
  return () => removeEventListener('resize', onChange);
}

/** How much of the quick menu is visible beside the panels. */
type MenuWidth = 'hidden' | 'icons' | 'names';

/**
 * For observers: what is visible of the quick menu, and the function that changes it. In wide windows the menu shows
 * names or only icons, in others icons or nothing.
 */
export function useQuickMenu() {
  const { isPhone, hasLabelledMenu } = useEditorLayout();
  const [hasNames, setHasNames] = useState(true);
  const width = useSyncExternalStore(followWidth, windowWidth);
  const atFirst = { width, isHidden: isPhone };
  const [rail, setRail] = useState(atFirst);
  // A new window width resets the menu. The height doesn't, because an address bar changes it all the time.
  if (rail.width !== width) setRail(atFirst);
  const shown: MenuWidth = hasLabelledMenu ? (hasNames ? 'names' : 'icons') : rail.isHidden ? 'hidden' : 'icons';

  const place = useRef<HTMLDivElement>(null);
  const toggle = () =>
    glide(place.current!, () => {
      if (hasLabelledMenu) setHasNames(!hasNames);
      else setRail({ width, isHidden: !rail.isHidden });
    });
  return { shown, toggle, place };
}

/**
 * Slides the page to its new place beside the menu. The page is laid out only once and then moves as a picture, which
 * is cheap however many panels are open.
 */
function glide(menu: HTMLElement, change: () => void): void {
  const parts = [...menu.parentElement!.children].filter((part) => part !== menu);
  const isMirrored = menu.matches(':dir(rtl)');
  const start = () => parts.at(-1)!.getBoundingClientRect()[isMirrored ? 'right' : 'left'];
  const before = start();
  flushSync(change);
  const way = before - start();
  if (matchMedia('(prefers-reduced-motion: reduce)').matches) return;
  for (const part of parts) part.animate({ translate: [`${way}px`, '0px'] }, GLIDE);
}
