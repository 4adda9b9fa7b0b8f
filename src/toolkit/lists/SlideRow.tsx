import type { ReactNode, TouchEvent } from 'react';
import { editorIcon } from '../../catalogues/icons/editorIcons';
import type { Glyph } from '../../catalogues/icons/glyph';
import { IconButton } from '../controls/IconButton';
import { IconView } from '../controls/IconView';
import { usePopupMenu } from '../overlays/usePopupMenu';
import './SlideRow.css';

export interface SlideAction {
  label: string;
  icon: Glyph;
  /** Background colour of the action, dark enough for white text. */
  color: string;
  onAction: () => void;
}

export const deleteAction = (onAction: () => void): SlideAction => ({
  label: 'Delete',
  icon: editorIcon('delete'),
  color: '#f44336',
  onAction,
});

export const editAction = (onAction: () => void): SlideAction => ({
  label: 'Edit',
  icon: editorIcon('edit'),
  color: '#2e7d32',
  onAction,
});

/** Closes all other rows when a row is touched. */
function coverOthers({ currentTarget }: TouchEvent<HTMLElement>) {
  for (const row of currentTarget.ownerDocument.querySelectorAll('.slide-row')) if (row !== currentTarget) cover(row);
}

const cover = (row: Element) => row.scrollLeft > 0 && row.scrollTo({ left: 0, behavior: 'smooth' });

export interface SlideRowProps {
  /** Names the row's actions for screen readers. */
  name: string;
  actions: readonly SlideAction[];
  children: ReactNode;
}

/**
 * Swiping the row aside uncovers its actions; a button at its end opens a menu with them. The row is a native scroll
 * container, so the browser handles swipes.
 */
export function SlideRow({ name, actions, children }: SlideRowProps) {
  const menu = usePopupMenu({
    label: name,
    // “Delete” comes last, where nobody hits it by accident.
    entries: actions.toReversed().map(({ label, icon, onAction }) => ({
      label,
      leading: <IconView icon={icon} />,
      onPress: onAction,
    })),
  });
  return (
    <div tabIndex={-1} className="slide-row" onTouchStart={coverOthers}>
      <div className="slide-row-front">
        <div className="slide-row-content">{children}</div>
        <IconButton {...menu} label={`Actions for ${name}`} icon={editorIcon('more_vert')} hasTooltip={false} />
      </div>
      {/* Only for fingers: the keyboard and screen readers have the menu. */}
      <div className="slide-row-actions" aria-hidden>
        {actions.map(({ label, icon, color, onAction }) => (
          <button
            key={label}
            type="button"
            tabIndex={-1}
            style={{ background: color }}
            onClick={({ currentTarget }) => {
              cover(currentTarget.closest('.slide-row')!);
              onAction();
            }}
          >
            <IconView icon={icon} />
            {label}
          </button>
        ))}
      </div>
    </div>
  );
}
