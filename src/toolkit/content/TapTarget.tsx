import { type CSSProperties, createContext, type ReactNode, type RefObject, useContext, useRef } from 'react';
import { type PressEvent, useFocusRing, usePress } from 'react-aria';
import './TapTarget.css';

/** A finger that moved further, in pixels, has dragged. */
const STEADY = 10;

/** The button of the outermost target. */
const OuterButton = createContext<RefObject<HTMLButtonElement | null> | null>(null);

export interface TapTargetProps {
  /** What a tap does, for screen readers. */
  label: string;
  onTap?: (target: Element) => void;
  /** The CSS colour that spreads from the finger; without it the text's. */
  ink?: string;
  radius?: number;
  style?: CSSProperties;
  children?: ReactNode;
}

/**
 * Makes anything a button. Of targets that lie in each other only the innermost answers a tap; to the keyboard they
 * are one, the outermost, so that a page of many tiles is walked block by block. That button holds nothing, so screen
 * readers read what is shown, and reach what can be pressed in it.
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
