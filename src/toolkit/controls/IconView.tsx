import type { Glyph } from '../../catalogues/icons/glyph';
import './IconView.css';

export interface IconViewProps {
  /** None, as an unknown name gives, takes no room. */
  icon: Glyph | null | undefined;
  size?: number;
  color?: string;
}

/** An icon as decoration: what it means is said by the component that shows it. */
export function IconView({ icon, size, color }: IconViewProps) {
  if (!icon) return null;
  return (
    <span
      aria-hidden="true"
      className="icon-view"
      data-mirrored={icon.mirrored || undefined}
      style={{ fontFamily: `"${icon.family}"`, fontWeight: icon.weight, fontSize: size, color }}
    >
      {icon.character}
    </span>
  );
}
