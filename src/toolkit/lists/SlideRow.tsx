import { type FocusEvent, type KeyboardEvent, type ReactNode, type TouchEvent, useId, useRef } from 'react';
import { editorIcon } from '../../catalogues/icons/editorIcons';
import type { Glyph } from '../../catalogues/icons/glyph';
import { IconButton } from '../controls/IconButton';
import { IconView } from '../controls/IconView';
import { rememberFocus } from '../navigation/rememberFocus';
import './SlideRow.css';

export interface SlideAction {
  label: string;
  icon: Glyph;
  /** A CSS colour; text and icon on it are white. */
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

/** A finger leaves no focus behind that would do it. */
function coverOthers({ currentTarget }: TouchEvent<HTMLElement>) {
  for (const row of currentTarget.ownerDocument.querySelectorAll('.slide-row'))
    if (row !== currentTarget && row.scrollLeft > 0) row.scrollTo({ left: 0, behavior: 'smooth' });
}

export interface SlideRowProps {
  actions: readonly SlideAction[];
  children: ReactNode;
}

/**
 * A row that is pushed aside to uncover what can be done with it. It is a strip that the browser scrolls, so fingers
 * and the Tab key work by themselves. Who doesn't know of it has a button at the row's end.
 */
export function SlideRow({ actions, children }: SlideRowProps) {
  const strip = useRef<HTMLDivElement>(null);
  const id = useId();
  const slide = (open: boolean) =>
    strip.current!.scrollTo({ left: open ? strip.current!.scrollWidth : 0, behavior: 'smooth' });
  /** Firefox scrolls to what has got the focus a little later, maybe after it was left again. */
  const coverWhenLeft = ({ currentTarget, relatedTarget }: FocusEvent<HTMLElement>) => {
    if (!currentTarget.contains(relatedTarget)) requestAnimationFrame(() => strip.current && slide(false));
  };
  /** Escape covers the actions before it closes the page. */
  const coverOnEscape = (event: KeyboardEvent<HTMLElement>) => {
    if (event.key !== 'Escape' || strip.current!.scrollLeft === 0) return;
    event.preventDefault();
    slide(false);
    strip.current!.querySelector<HTMLElement>('.slide-row-content button')?.focus({ preventScroll: true });
  };
  return (
    // biome-ignore lint/a11y/noStaticElementInteractions: the key is pressed in one of its buttons
    <div ref={strip} tabIndex={-1} className="slide-row" onKeyDown={coverOnEscape} onTouchStart={coverOthers}>
      <div className="slide-row-front">
        <div id={id} className="slide-row-content">
          {children}
        </div>
        <IconButton
          label="Actions"
          icon={editorIcon('more_vert')}
          excludeFromTabOrder
          onPress={() => slide(strip.current!.scrollLeft === 0)}
        />
      </div>
      <fieldset
        // The Tab key comes here without passing the row, and “Delete” doesn’t say what.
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
              slide(false);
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
