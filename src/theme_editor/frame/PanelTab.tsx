import { useRef } from 'react';
import { mergeProps, useFocusRing, useHover, useTab } from 'react-aria';
import { editorIcon } from '../../catalogues/icons/editorIcons';
import { IconView } from '../../toolkit/controls/IconView';
import { useTabs } from '../../toolkit/navigation/Tabs';
import type { PanelDirectoryEntry } from '../panels/panelDirectory';
import './PanelTab.css';

export interface PanelTabProps {
  entry: PanelDirectoryEntry;
  /** The panel's index in `panelDirectory`. */
  index: number;
}

/** A button with the icon and title of a panel, which opens that panel. */
export function PanelTab({ entry, index }: PanelTabProps) {
  const { title, shortTitle = title, icon, isUpsideDown } = entry;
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
