import { type CSSProperties, createContext, type ReactNode, type RefObject, useContext, useRef } from 'react';
import { useFocusRing, usePress } from 'react-aria';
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
  const isSteady = useRef(true);
  const { pressProps, isPressed } = usePress({
    isDisabled: !onTap,
    onPress: ({ pointerType, target }) => {
      if (!isSteady.current && pointerType !== 'keyboard' && pointerType !== 'virtual') return;
      button.current?.focus({ preventScroll: true });
      onTap?.(target);
    },
  });
  const { focusProps, isFocusVisible } = useFocusRing();
  return (
    <OuterButton value={button}>
      <div
        {...pressProps}
        // The press itself tells no place if what was touched is drawn anew before the finger lifts.
        onPointerDownCapture={({ clientX: x, clientY: y }) => {
          start.current = { x, y };
        }}
        onPointerUpCapture={({ clientX: x, clientY: y }) => {
          isSteady.current = Math.hypot(x - start.current.x, y - start.current.y) < STEADY;
        }}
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
