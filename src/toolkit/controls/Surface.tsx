import type { ComponentProps, CSSProperties } from 'react';
import './Surface.css';

export interface SurfaceProps extends ComponentProps<'div'> {
  color?: string;
  elevation?: number;
  tint?: string;
  shadow?: string;
  radius?: number | string;
}

/** A surface shows its elevation by a shadow and, if it has a tint, by a stronger colour. */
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
