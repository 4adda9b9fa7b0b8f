import { observer } from 'mobx-react-lite';
import { useLayoutEffect, useRef } from 'react';
import { mergeProps, useFocusRing, useHover, useTab, useTabList } from 'react-aria';
import { editorIcon } from '../../catalogues/icons/editorIcons';
import { IconView } from '../../toolkit/controls/IconView';
import { useTabs } from '../../toolkit/navigation/Tabs';
import { useEditorSettings } from '../kit/useEditorSettings';
import { usePanelLook } from '../kit/usePanelLook';
import { type PanelDirectoryEntry, panelDirectory } from '../panels/panelDirectory';
import { useEditorLayout } from './useEditorLayout';
import './PanelSelector.css';

interface PanelTabProps {
  entry: PanelDirectoryEntry;
  /** The panel's index in `panelDirectory`. */
  index: number;
}

/** A button with the icon and title of a panel, which opens that panel. */
function PanelTab({ entry, index }: PanelTabProps) {
  const { title, shortTitle = title.replace(' ', '\n'), icon, isUpsideDown } = entry;
  const button = useRef<HTMLDivElement>(null);
  const { state, contentId } = useTabs();
  const { tabProps, isSelected, isPressed } = useTab({ key: String(index) }, state, button);
  const { hoverProps, isHovered } = useHover({});
  const { focusProps, isFocusVisible } = useFocusRing();
  return (
    <div
      {...mergeProps(tabProps, hoverProps, focusProps)}
      aria-controls={isSelected ? contentId : undefined}
      ref={button}
      className="ink panel-tab"
      data-upside-down={isUpsideDown || undefined}
      data-selected={isSelected || undefined}
      data-pressed={isPressed || undefined}
      data-hovered={isHovered || undefined}
      data-focus-visible={isFocusVisible || undefined}
    >
      <IconView icon={editorIcon(icon)} />
      <span className="panel-tab-title">{shortTitle}</span>
    </div>
  );
}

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
