import type { ComponentProps, CSSProperties } from 'react';
import './Surface.css';

export interface SurfaceProps extends ComponentProps<'div'> {
  /** A CSS colour, like the tint and the shadow's: as a rule one of the theme's properties. */
  color?: string;
  elevation?: number;
  tint?: string;
  shadow?: string;
  radius?: number | string;
}

/** A sheet of material: height shows as a shadow and, where it has a tint, as a stronger colour. */
export function Surface({
  color = 'var(--surface)',
  elevation = 0,
  tint = 'transparent',
  shadow = 'var(--shadow)',
  radius,
  className = '',
  style,
  ...element
}: SurfaceProps) {
  const material = { '--fill': color, '--elevation': elevation, '--tint': tint, '--cast': shadow } as CSSProperties;
  return (
    <div {...element} className={`surface ${className}`} style={{ ...material, borderRadius: radius, ...style }} />
  );
}
