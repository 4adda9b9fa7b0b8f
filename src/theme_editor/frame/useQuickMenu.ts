import { useRef, useState, useSyncExternalStore } from 'react';
import { flushSync } from 'react-dom';
import { useEditorLayout } from './useEditorLayout';

const GLIDE = { duration: 246, easing: 'cubic-bezier(0.4, 0, 0.2, 1)' };

const windowWidth = () => document.documentElement.clientWidth;
function followWidth(onChange: () => void) {
  addEventListener('resize', onChange);
  return () => removeEventListener('resize', onChange);
}

/** How much of the menu stands beside the panels: nothing, its icons, or all of it. */
type MenuWidth = 'hidden' | 'icons' | 'names';

/** For observers. The menu can be hidden where it would take room from the panels, and has names where there is plenty. */
export function useQuickMenu() {
  const { isPhone, hasLabelledMenu } = useEditorLayout();
  const [hasNames, setHasNames] = useState(true);
  const width = useSyncExternalStore(followWidth, windowWidth);
  const atFirst = { width, isHidden: isPhone };
  const [rail, setRail] = useState(atFirst);
  // Not the height, which an address bar changes all the time.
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

/** The page beside the menu is laid out once. It then glides to its place as a picture, which costs the panels nothing. */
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
