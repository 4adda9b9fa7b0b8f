import { type CSSProperties, createContext, type ReactNode, type RefObject, useContext, useRef } from 'react';
import { type PressEvent, useFocusRing, usePress } from 'react-aria';
import './TapTarget.css';

/** In pixels: a finger that moved further was dragging, not tapping. */
const STEADY = 10;

/** The button of the outermost `TapTarget`, which the targets inside it share. */
const OuterButton = createContext<RefObject<HTMLButtonElement | null> | null>(null);

export interface TapTargetProps {
  /** Tells screen readers what a tap does. */
  label: string;
  onTap?: (target: Element) => void;
  /** CSS colour of the ripple; by default the text's colour. */
  ink?: string;
  radius?: number;
  style?: CSSProperties;
  children?: ReactNode;
}

/**
 * Makes any content tappable. Of nested targets, only the innermost answers a tap. The keyboard only reaches the
 * outermost, so that Tab moves through a page block by block. The target's button is empty, because screen readers
 * ignore controls inside a button.
 */
export function TapTarget({ label, onTap, ink, radius, style, children }: TapTargetProps) {
  const outerButton = useContext(OuterButton);
  const ownButton = useRef<HTMLButtonElement>(null);
  const button = outerButton ?? ownButton;
  const start = useRef({ x: 0, y: 0 });
  const { pressProps, isPressed } = usePress({
    isDisabled: !onTap,
    onPressStart: ({ x, y }: PressEvent) => {
      start.current = { x, y };
    },
    onPress: ({ x, y, pointerType, target }) => {
      const isSteady = Math.hypot(x - start.current.x, y - start.current.y) < STEADY;
      if (!isSteady && pointerType !== 'keyboard' && pointerType !== 'virtual') return;
      button.current?.focus({ preventScroll: true });
      onTap?.(target);
    },
  });
  const { focusProps, isFocusVisible } = useFocusRing();
  return (
    <OuterButton value={button}>
      <div
        {...pressProps}
        className="ink tap-target"
        data-disabled={!onTap || undefined}
        data-pressed={isPressed || undefined}
        style={{ ...style, borderRadius: radius, ['--ink' as string]: ink }}
      >
        {onTap && !outerButton && (
          <button
            {...focusProps}
            ref={ownButton}
            type="button"
            className="tap-target-button"
            aria-label={label}
            data-focus-visible={isFocusVisible || undefined}
          />
        )}
        {children}
      </div>
    </OuterButton>
  );
}
