import type { CSSProperties, ReactNode } from 'react';
import './ClampedText.css';

export interface ClampedTextProps {
  lines: number;
  /** The longest text among neighbours. Each neighbour reserves room for it, so that all are equally high. */
  longest?: string;
  style?: CSSProperties;
  children: ReactNode;
}

/** More characters than fit into one line of any width. */
const LINE = 300;

/** Shortens very long texts, because browsers lay out even the lines that are cut off. */
const startOf = (text: ReactNode, lines: number) =>
  typeof text === 'string' && text.length > lines * LINE ? text.replace(/\s+/g, ' ').slice(0, lines * LINE) : text;

export function ClampedText({ lines, longest, style, children }: ClampedTextProps) {
  const look = { ...style, ['--lines' as string]: lines };
  const text = (
    <div dir="auto" className="clamped-text" style={longest === undefined ? look : undefined}>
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
