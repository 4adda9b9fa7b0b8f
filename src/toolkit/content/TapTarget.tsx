import { type CSSProperties, createContext, type ReactNode, useContext, useRef } from 'react';
import { mergeProps, type PressEvent, useFocusRing, usePress } from 'react-aria';
import './TapTarget.css';

/** A finger that moved further, in pixels, has dragged. */
const STEADY = 10;

const InsideTapTarget = createContext(false);

export interface TapTargetProps {
  /** What a tap does, for screen readers. */
  label: string;
  onTap: () => void;
  /** The CSS colour that spreads from the finger; without it the text's. */
  ink?: string;
  radius?: number;
  style?: CSSProperties;
  children?: ReactNode;
}

/**
 * Makes anything a button. Of targets that lie in each other only the innermost answers a tap; to the keyboard they
 * are one, the outermost, so that a page of many tiles is walked block by block.
 */
export function TapTarget({ label, onTap, ink, radius, style, children }: TapTargetProps) {
  const isInside = useContext(InsideTapTarget);
  const start = useRef({ x: 0, y: 0 });
  const { pressProps, isPressed } = usePress({
    onPressStart: ({ x, y }: PressEvent) => {
      start.current = { x, y };
    },
    onPress: ({ x, y, pointerType }) => {
      const isSteady = Math.hypot(x - start.current.x, y - start.current.y) < STEADY;
      if (isSteady || pointerType === 'keyboard' || pointerType === 'virtual') onTap();
    },
  });
  const { focusProps, isFocusVisible } = useFocusRing();
  return (
    <InsideTapTarget value={true}>
      <div
        {...mergeProps(pressProps, focusProps)}
        {...(!isInside && { role: 'button', 'aria-label': label, tabIndex: 0 })}
        className="ink tap-target"
        data-pressed={isPressed || undefined}
        data-focus-visible={isFocusVisible || undefined}
        style={{ ...style, borderRadius: radius, ['--ink' as string]: ink }}
      >
        {children}
      </div>
    </InsideTapTarget>
  );
}
