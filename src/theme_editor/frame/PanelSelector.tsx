import { observer } from 'mobx-react-lite';
import { useLayoutEffect, useRef } from 'react';
import { useTabList } from 'react-aria';
import { useTabs } from '../../toolkit/navigation/Tabs';
import { useEditorSettings } from '../kit/useEditorSettings';
import { usePanelLook } from '../kit/usePanelLook';
import { panelDirectory } from '../panels/panelDirectory';
import './PanelSelector.css';
import { PanelTab } from './PanelTab';
import { useEditorLayout } from './useEditorLayout';

export const HorizontalPanelSelector = () => <PanelSelector orientation="horizontal" />;

export const PanelSelectorRail = () => <PanelSelector orientation="vertical" />;

/**
 * Must be inside `PanelTabs`. It scrolls to a panel that is chosen elsewhere, but not when one of its own buttons is
 * pressed.
 */
const PanelSelector = observer(function PanelSelector({ orientation }: { orientation: 'horizontal' | 'vertical' }) {
  const { state } = useTabs();
  const selected = Number(state.selectedKey);
  const selector = useRef<HTMLDivElement>(null);
  const { tabListProps } = useTabList({ 'aria-label': 'Panels', orientation }, state, selector);
  const { isDense } = useEditorLayout();
  const { compactMode } = useEditorSettings();
  const look = usePanelLook(true);
  const isOpen = useRef(false);

  // biome-ignore lint/correctness/useExhaustiveDependencies: the buttons move when their size changes
  useLayoutEffect(() => {
    const list = selector.current!;
    const [first, button] = [list.firstElementChild, list.children[selected]] as HTMLElement[];
    const glide = (behavior: ScrollBehavior) =>
      list.scrollTo({
        left: button!.offsetLeft - first!.offsetLeft,
        top: button!.offsetTop - first!.offsetTop,
        behavior,
      });
    if (!isOpen.current) {
      isOpen.current = true;
      glide('instant');
      return;
    }
    // Waits for the next frame, because a pressed button gets the focus only after this effect.
    const frame = requestAnimationFrame(() => {
      const isPressed = button === list.ownerDocument.activeElement && touches(button!, list);
      if (!isPressed) glide('smooth');
    });
    return () => cancelAnimationFrame(frame);
  }, [selected, isDense, compactMode]);

  return (
    <div
      {...tabListProps}
      ref={selector}
      {...look}
      className={`panel-tints ${orientation === 'vertical' ? 'panel-selector-rail' : 'horizontal-panel-selector'}`}
      data-dense={isDense || undefined}
      data-compact={compactMode || undefined}
    >
      {panelDirectory.map((entry, index) => (
        <PanelTab key={entry.title} entry={entry} index={index} />
      ))}
    </div>
  );
});

function touches(button: Element, list: Element): boolean {
  const [one, other] = [button.getBoundingClientRect(), list.getBoundingClientRect()];
  return one.left < other.right && one.right > other.left && one.top < other.bottom && one.bottom > other.top;
}
