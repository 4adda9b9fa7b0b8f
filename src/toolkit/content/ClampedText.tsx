import type { CSSProperties, ReactNode } from 'react';
import './ClampedText.css';

export interface ClampedTextProps {
  lines: number;
  /** Cuts the text off instead of ending it in an ellipsis. */
  isClipped?: boolean;
  style?: CSSProperties;
  children: ReactNode;
}

/** A text that is cut after so many lines. */
export function ClampedText({ lines, isClipped = false, style, children }: ClampedTextProps) {
  return (
    <div
      className="clamped-text"
      data-clipped={isClipped || undefined}
      style={{ ...style, ['--lines' as string]: lines }}
    >
      {children}
    </div>
  );
}
