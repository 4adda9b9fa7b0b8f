import type { CSSProperties, ReactNode } from 'react';
import './ClampedText.css';

export interface ClampedTextProps {
  lines: number;
  /** Cuts the text off instead of ending it in an ellipsis. */
  isClipped?: boolean;
  /** The longest of the texts that stand side by side. Each takes as much room as that one. */
  longest?: string;
  style?: CSSProperties;
  children: ReactNode;
}

/** More letters than a line has anywhere. */
const LINE = 300;

/** Browsers lay out the lines that are cut off, too, and what a shop tells of a product may fill pages. */
const startOf = (text: ReactNode, lines: number) =>
  typeof text === 'string' && text.length > lines * LINE ? text.replace(/\s+/g, ' ').slice(0, lines * LINE) : text;

/** A text that is cut after so many lines. */
export function ClampedText({ lines, isClipped = false, longest, style, children }: ClampedTextProps) {
  const look = { ...style, ['--lines' as string]: lines };
  const text = (
    <div
      className="clamped-text"
      data-clipped={isClipped || undefined}
      style={longest === undefined ? look : undefined}
    >
      {startOf(children, lines)}
    </div>
  );
  if (longest === undefined) return text;
  return (
    <div className="even-text" data-longest={startOf(longest, lines)} style={look}>
      {text}
    </div>
  );
}
