import type { Glyph } from '../../catalogues/icons/glyph';
import './IconView.css';

export interface IconViewProps {
  /** Null, which is what an unknown icon name gives, renders nothing. */
  icon: Glyph | null | undefined;
  size?: number;
  color?: string;
}

/** The icon is hidden from screen readers, so the component around it has to say what it means. */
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
