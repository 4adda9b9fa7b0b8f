import { useEffect, useRef } from 'react';
import { mergeProps, useFocusRing, useHover, useTab, useTabList } from 'react-aria';
import { SelectionIndicator, SharedElementTransition } from 'react-aria-components';
import { Badge } from '../controls/Badge';
import { IconView } from '../controls/IconView';
import { useLook } from '../theme/useLook';
import './TabBar.css';
import { type Tab, useTabs } from './Tabs';

export interface TabBarProps {
  label?: string;
  /** Makes tabs as wide as their labels, in a bar that scrolls. */
  isScrollable?: boolean;
}

/** A tab bar must be inside `Tabs`. */
export function TabBar({ label = 'Tabs', isScrollable = false }: TabBarProps) {
  const { tabs, state } = useTabs();
  const bar = useRef<HTMLDivElement>(null);
  const { tabListProps } = useTabList({ 'aria-label': label }, state, bar);
  return (
    <div {...tabListProps} ref={bar} className="tab-bar" data-scrollable={isScrollable || undefined}>
      <SharedElementTransition>
        {tabs.map((tab, index) => (
          <TabView key={index} tab={tab} index={index} />
        ))}
      </SharedElementTransition>
    </div>
  );
}

function TabView({ tab: { label, icon, badge, content }, index }: { tab: Tab; index: number }) {
  const { state, contentId } = useTabs();
  const { indicatorSize } = useLook().tabBar;
  const tab = useRef<HTMLDivElement>(null);
  const { tabProps, isSelected, isPressed } = useTab({ key: String(index) }, state, tab);
  const { hoverProps, isHovered } = useHover({});
  const { focusProps, isFocusVisible } = useFocusRing();
  const isNew = useRef(true);
  useEffect(() => {
    const behavior = isNew.current ? 'instant' : 'smooth';
    isNew.current = false;
    if (!isSelected) return;
    // The focus comes after the press, and would stop the scrolling.
    const frame = requestAnimationFrame(() => bringIntoView(tab.current!, behavior));
    return () => cancelAnimationFrame(frame);
  }, [isSelected]);
  const indicator = <SelectionIndicator className="tab-indicator" isSelected={isSelected} />;
  return (
    <div
      {...mergeProps(tabProps, hoverProps, focusProps)}
      // Without content, the attribute would name an element that doesn't exist.
      aria-controls={isSelected && content !== undefined ? contentId : undefined}
      ref={tab}
      className="ink tab"
      data-selected={isSelected || undefined}
      data-pressed={isPressed || undefined}
      data-hovered={isHovered || undefined}
      data-focus-visible={isFocusVisible || undefined}
    >
      <span className="tab-label">
        {icon && (
          <Badge text={badge || undefined} isShown={badge !== undefined}>
            <IconView icon={icon} />
          </Badge>
        )}
        {label}
        {indicatorSize === 'label' && indicator}
      </span>
      {indicatorSize === 'tab' && indicator}
    </div>
  );
}

/** Scrolls a tab to the middle of the bar, so that its neighbours are in view. */
function bringIntoView({ parentElement: bar, offsetLeft, offsetWidth }: HTMLElement, behavior: ScrollBehavior) {
  bar!.scrollTo({ left: offsetLeft + offsetWidth / 2 - bar!.clientWidth / 2, behavior });
}
