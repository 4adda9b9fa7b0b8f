import type { CSSProperties } from 'react';
import { editorIcon } from '../../catalogues/icons/editorIcons';
import type { Glyph } from '../../catalogues/icons/glyph';
import './StarBar.css';

export interface StarBarProps {
  rating: number;
  count?: number;
  size?: number;
  icon?: Glyph;
  color?: string;
  emptyColor?: string;
}

/** A rating in stars; the last one is filled in part. One element for all stars, since a page may show hundreds. */
export function StarBar({
  rating,
  count = 5,
  size = 24,
  icon = editorIcon('star'),
  color = '#ffc107',
  emptyColor = 'var(--disabled)',
}: StarBarProps) {
  const look = {
    fontFamily: `"${icon.family}"`,
    fontWeight: icon.weight,
    fontSize: size,
    '--filled': color,
    '--empty': emptyColor,
    '--share': rating / count,
  } as CSSProperties;
  return (
    <span role="img" aria-label={`${rating} of ${count} stars`} className="star-bar" style={look}>
      {icon.character.repeat(count)}
    </span>
  );
}
