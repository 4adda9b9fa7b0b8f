import { type FocusEvent, type KeyboardEvent, type ReactNode, type TouchEvent, useId, useRef } from 'react';
import { editorIcon } from '../../catalogues/icons/editorIcons';
import type { Glyph } from '../../catalogues/icons/glyph';
import { IconButton } from '../controls/IconButton';
import { IconView } from '../controls/IconView';
import { rememberFocus } from '../navigation/rememberFocus';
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

/** Closes all other rows when a row is touched. With a mouse or keyboard, a row closes when it loses the focus. */
function coverOthers({ currentTarget }: TouchEvent<HTMLElement>) {
  for (const row of currentTarget.ownerDocument.querySelectorAll('.slide-row'))
    if (row !== currentTarget && row.scrollLeft > 0) row.scrollTo({ left: 0, behavior: 'smooth' });
}

export interface SlideRowProps {
  actions: readonly SlideAction[];
  children: ReactNode;
}

/**
 * Swiping the row aside uncovers its actions; a button at its end opens a menu with them. The row is a native scroll
 * container, so the browser handles swipes and the Tab key.
 */
export function SlideRow({ actions, children }: SlideRowProps) {
  const strip = useRef<HTMLDivElement>(null);
  const id = useId();
  const menu = usePopupMenu({
    label: 'Actions',
    // “Delete” comes last, where nobody hits it by accident.
    entries: actions.toReversed().map(({ label, icon, onAction }) => ({
      label,
      leading: <IconView icon={icon} />,
      onPress: onAction,
    })),
  });
  const cover = () => strip.current!.scrollTo({ left: 0, behavior: 'smooth' });
  /** Closes the row one frame late: Firefox scrolls to a focused element with a delay and would open the row again. */
  const coverWhenLeft = ({ currentTarget, relatedTarget }: FocusEvent<HTMLElement>) => {
    if (!currentTarget.contains(relatedTarget)) requestAnimationFrame(() => strip.current && cover());
  };
  /** The first Escape hides the row's actions, the next one closes the page. */
  const coverOnEscape = (event: KeyboardEvent<HTMLElement>) => {
    if (event.key !== 'Escape' || strip.current!.scrollLeft === 0) return;
    event.preventDefault();
    cover();
    strip.current!.querySelector<HTMLElement>('.slide-row-content button')?.focus({ preventScroll: true });
  };
  return (
    // biome-ignore lint/a11y/noStaticElementInteractions: the key is pressed in one of its buttons
    <div ref={strip} tabIndex={-1} className="slide-row" onKeyDown={coverOnEscape} onTouchStart={coverOthers}>
      <div className="slide-row-front">
        <div id={id} className="slide-row-content">
          {children}
        </div>
        <IconButton {...menu} label="Actions" icon={editorIcon('more_vert')} excludeFromTabOrder />
      </div>
      <fieldset
        // Names the actions after their row, because the Tab key can reach “Delete” without passing the row's text.
        aria-labelledby={id}
        className="slide-row-actions"
        onBlur={coverWhenLeft}
      >
        {actions.map(({ label, icon, color, onAction }) => (
          <button
            key={label}
            type="button"
            style={{ background: color }}
            onClick={({ currentTarget: button, detail }) => {
              const focusNeighbour = rememberFocus(button);
              cover();
              onAction();
              const isByKeyboard = detail === 0;
              if (isByKeyboard) requestAnimationFrame(() => button.isConnected || focusNeighbour());
            }}
          >
            <IconView icon={icon} />
            {label}
          </button>
        ))}
      </fieldset>
    </div>
  );
}
