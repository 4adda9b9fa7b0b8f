import type { CSSProperties } from 'react';
import { editorIcon } from '../../catalogues/icons/editorIcons';
import type { Glyph } from '../../catalogues/icons/glyph';
import { IconView } from './IconView';
import './StarBar.css';

export interface StarBarProps {
  rating: number;
  count?: number;
  size?: number;
  icon?: Glyph;
  color?: string;
  emptyColor?: string;
}

/** A rating in stars; the last one is filled in part. */
export function StarBar({
  rating,
  count = 5,
  size = 24,
  icon = editorIcon('star'),
  color = '#ffc107',
  emptyColor = 'var(--disabled)',
}: StarBarProps) {
  const stars = Array.from({ length: count }, (_, index) => <IconView key={index} icon={icon} size={size} />);
  return (
    <span role="img" aria-label={`${rating} of ${count} stars`} className="star-bar" style={{ color: emptyColor }}>
      {stars}
      <span className="star-bar-filled" style={{ color, '--share': rating / count } as CSSProperties}>
        {stars}
      </span>
    </span>
  );
}
