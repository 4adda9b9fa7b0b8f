import { type CSSProperties, type ReactNode, useRef } from 'react';
import { useRememberedHeight } from '../../toolkit/layouts/useRememberedHeight';
import './renderWhenVisible.css';

export interface RenderWhenVisibleProps {
  /** What the content shows, such as a row. When it is shown again, its place has the right height from the start. */
  subject: object;
  /** A class whose style gives `--usual-height`, the estimated height for the first time. */
  className: string;
  children: ReactNode;
}

export function RenderWhenVisible({ subject, className, children }: RenderWhenVisibleProps) {
  const place = useRef<HTMLDivElement>(null);
  const height = useRememberedHeight(place, subject);
  const style = { '--usual-height': height && `${height}px` } as CSSProperties;
  return (
    <div ref={place} className={`${className} render-when-visible`} style={style}>
      {children}
    </div>
  );
}
