import type { CSSProperties } from 'react';
import { editorIcon } from '../../catalogues/icons/editorIcons';
import './StarBar.css';

const STARS = 5;
const star = editorIcon('star');

export interface StarBarProps {
  rating: number;
  size?: number;
  emptyColor?: string;
}

/** Draws all five stars in one element, because a page may show hundreds of ratings. */
export function StarBar({ rating, size = 24, emptyColor = 'var(--disabled)' }: StarBarProps) {
  const look = {
    fontFamily: `"${star.family}"`,
    fontSize: size,
    '--empty': emptyColor,
    '--share': rating / STARS,
  } as CSSProperties;
  return (
    <span role="img" aria-label={`${rating} of ${STARS} stars`} className="star-bar" style={look}>
      {star.character.repeat(STARS)}
    </span>
  );
}
