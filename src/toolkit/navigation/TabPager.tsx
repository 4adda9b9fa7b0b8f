import { type ReactNode, type UIEvent, useLayoutEffect, useRef, useState } from 'react';
import { useTabPanel } from 'react-aria';
import { outOfReach } from './StackedView';
import './TabPager.css';
import { useTabs } from './Tabs';

/** The contents of `Tabs` side by side: a swipe goes to the next. What was shown once is kept, what wasn't isn't made. */
export function TabPager() {
  const { tabs, state } = useTabs();
  const selected = Number(state.selectedKey);
  const pager = useRef<HTMLDivElement>(null);
  /** Where the pager goes by itself: what it passes on the way isn't selected. */
  const target = useRef<number | null>(null);
  const [shown, setShown] = useState<ReadonlySet<number>>(new Set());
  const show = (...indices: number[]) => {
    if (indices.some((index) => !shown.has(index))) setShown(new Set([...shown, ...indices]));
  };
  show(selected);

  useLayoutEffect(() => {
    const element = pager.current!;
    const page = pageOf(element, selected);
    const distance = Math.abs(placeOf(element) - selected);
    // Who turns back on the way to another page is near this one already.
    if (!page || (distance < 0.5 && target.current === null)) return;
    target.current = selected;
    element.scrollTo({ left: page.offsetLeft, behavior: distance > 1 ? 'instant' : 'smooth' });
  }, [selected]);

  function follow({ currentTarget, target: scrolled }: UIEvent<HTMLElement>) {
    if (scrolled !== currentTarget) return;
    const place = placeOf(currentTarget);
    if (target.current !== null) {
      if (isAt(currentTarget, target.current)) target.current = null;
      return;
    }
    show(Math.floor(place), Math.ceil(place));
    if (Math.round(place) !== selected) state.setSelectedKey(String(Math.round(place)));
  }

  /** A field that gets the focus on the way is brought into view by the browser, which then stops between two pages. */
  function finish({ currentTarget, target: scrolled }: UIEvent<HTMLElement>) {
    if (scrolled !== currentTarget || isAt(currentTarget, selected)) return;
    currentTarget.scrollTo({ left: pageOf(currentTarget, selected)!.offsetLeft, behavior: 'instant' });
  }

  return (
    <div
      ref={pager}
      className="tab-pager"
      onScroll={follow}
      onPointerDown={() => {
        target.current = null;
      }}
      onScrollEnd={finish}
    >
      {tabs.map(({ content }, index) => (
        <TabPage key={index} index={index} isSelected={index === selected}>
          {shown.has(index) && content}
        </TabPage>
      ))}
    </div>
  );
}

/** Which page is seen; between two of them a fraction. */
const placeOf = ({ scrollLeft, clientWidth }: HTMLElement) => Math.abs(scrollLeft) / Math.max(1, clientWidth);

const isAt = (pager: HTMLElement, index: number) => Math.abs(placeOf(pager) - index) * pager.clientWidth < 2;
const pageOf = (pager: HTMLElement, index: number) => pager.children[index] as HTMLElement | undefined;

function TabPage({ index, isSelected, children }: { index: number; isSelected: boolean; children: ReactNode }) {
  const page = useRef<HTMLDivElement>(null);
  const { tabPanelProps } = useTabPanel({ id: String(index) }, useTabs().state, page);
  return (
    <div {...(isSelected ? tabPanelProps : undefined)} ref={page} className="tab-page" {...outOfReach(!isSelected)}>
      {children}
    </div>
  );
}
