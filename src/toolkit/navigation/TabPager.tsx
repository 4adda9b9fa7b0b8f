import { type ReactNode, type TouchEvent, type UIEvent, useContext, useLayoutEffect, useRef, useState } from 'react';
import { useTabPanel } from 'react-aria';
import { PausedContext, useInView } from '../layouts/useInView';
import { outOfReach } from './StackedView';
import './TabPager.css';
import { useTabs } from './Tabs';

export interface TabPagerProps {
  /** A page that is chosen in a bar grows into view instead of sliding there. */
  isGrowing?: boolean;
}

/** A tab's content is created when it first comes into view, and then kept. */
export function TabPager({ isGrowing = false }: TabPagerProps) {
  const { tabs, state } = useTabs();
  const selected = Number(state.selectedKey);
  const previous = useRef(selected);
  const pager = useRef<HTMLDivElement>(null);
  /** True while the owner moves the pages. Pages that the pager passes by itself aren't selected. */
  const isSwiped = useRef(false);
  const isHeld = useRef(false);
  const turning = useRef<ReturnType<typeof setTimeout>>(undefined);
  const [shown, setShown] = useState<ReadonlySet<number>>(new Set());
  const show = (...indices: number[]) => {
    if (indices.some((index) => !shown.has(index))) setShown(new Set([...shown, ...indices]));
  };
  show(selected);

  useLayoutEffect(() => {
    const element = pager.current!;
    const page = pageOf(element, selected);
    const distance = Math.abs(placeOf(element) - selected);
    const isAnother = previous.current !== selected;
    previous.current = selected;
    element.querySelector(':scope > [data-grown]')?.removeAttribute('data-grown');
    if (!page || (isSwiped.current && distance < 0.5)) return;
    isSwiped.current = false;
    // Only a page that takes the place of its neighbour slides into view; the first one is simply there.
    const isSliding = isAnother && !isGrowing && distance <= 1;
    element.scrollTo({ left: page.offsetLeft, behavior: isSliding ? 'smooth' : 'instant' });
    page.toggleAttribute('data-grown', isGrowing && isAnother);
    const { ownerDocument } = element;
    const focused = ownerDocument.activeElement;
    if (!element.contains(focused)) return;
    // If the previous page had the focus, it moves on to the new page, unless a pressed tab takes it in the same moment.
    const next = requestAnimationFrame(() => {
      const isLeft = [focused, ownerDocument.body].includes(ownerDocument.activeElement);
      if (isLeft) page.querySelector('button')?.focus({ preventScroll: true });
    });
    return () => cancelAnimationFrame(next);
  }, [selected, isGrowing]);

  function follow({ currentTarget, target: scrolled }: UIEvent<HTMLElement>) {
    if (scrolled !== currentTarget || !isSwiped.current) return;
    endOnPage(currentTarget);
    const place = placeOf(currentTarget);
    show(Math.floor(place), Math.ceil(place));
    if (Math.round(place) !== selected) state.setSelectedKey(String(Math.round(place)));
  }

  /** Returns to the selected page if focusing a field has scrolled the pager. */
  function finish({ currentTarget, target: scrolled }: UIEvent<HTMLElement>) {
    // `scrollend` of an earlier movement may come when a finger has begun the next.
    if (scrolled !== currentTarget || isHeld.current) return;
    if (!isSwiped.current) {
      currentTarget.scrollTo({ left: pageOf(currentTarget, selected)!.offsetLeft, behavior: 'instant' });
    }
    isSwiped.current = false;
  }
  const swipe = () => {
    isSwiped.current = true;
  };
  const hold = ({ touches }: TouchEvent) => {
    isHeld.current = touches.length > 0;
  };

  /** Older WebKits may stop between two pages after a wheel movement, and have no `scrollend`. */
  function endOnPage(element: HTMLElement) {
    if ('onscrollend' in window) return;
    clearTimeout(turning.current);
    turning.current = setTimeout(() => {
      const page = pageOf(element, Math.round(placeOf(element)));
      if (page) element.scrollTo({ left: page.offsetLeft, behavior: 'smooth' });
    }, 200);
  }

  return (
    <div
      ref={pager}
      className="tab-pager"
      onScroll={follow}
      onTouchStart={hold}
      onTouchEnd={hold}
      onTouchCancel={hold}
      // The browser cancels the pointer when it begins to scroll.
      onPointerCancel={swipe}
      onWheel={({ deltaX, currentTarget }) => {
        if (deltaX === 0) return;
        swipe();
        endOnPage(currentTarget);
      }}
      onScrollEnd={finish}
    >
      {tabs.map(({ label, content }, index) =>
        shown.has(index) ? (
          <TabPage key={index} label={label} isSelected={index === selected}>
            {content}
          </TabPage>
        ) : (
          <div key={index} className="tab-page" {...outOfReach(true)} />
        ),
      )}
    </div>
  );
}

/** The index of the page in view, or a fraction between two pages. */
const placeOf = ({ scrollLeft, clientWidth }: HTMLElement) => Math.abs(scrollLeft) / Math.max(1, clientWidth);

const pageOf = (pager: HTMLElement, index: number) => pager.children[index] as HTMLElement | undefined;

const outOfView = { current: null };

interface TabPageProps {
  label: string;
  isSelected: boolean;
  children: ReactNode;
}

function TabPage({ label, isSelected, children }: TabPageProps) {
  const page = useRef<HTMLDivElement>(null);
  const { contentId } = useTabs();
  const isPaused = useContext(PausedContext);
  const isSeen = useInView(page, '-1px') || isSelected;
  // `useTabPanel` looks for focusable elements at each render, so it gets only the selected page. With tab state, it
  // would need a tab bar that is rendered before.
  const { tabPanelProps } = useTabPanel({}, null, isSelected ? page : outOfView);
  // The panel has a label of its own, since not every pager has a tab bar.
  const named = { ...tabPanelProps, id: contentId, 'aria-labelledby': undefined, 'aria-label': label };
  return (
    <div
      {...(isSelected ? named : undefined)}
      ref={page}
      className="tab-page"
      data-unseen={!isSeen || undefined}
      {...outOfReach(!isSelected)}
    >
      <PausedContext value={isPaused || !isSeen}>{children}</PausedContext>
    </div>
  );
}
