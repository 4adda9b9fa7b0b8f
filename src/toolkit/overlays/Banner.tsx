import type { ReactNode } from 'react';
import type { Glyph } from '../../catalogues/icons/glyph';
import { IconView } from '../controls/IconView';
import '../controls/Surface.css';
import './Banner.css';

export interface BannerProps {
  icon?: Glyph;
  actions: ReactNode;
  children: ReactNode;
}

/** A message at the top of a page that stays until the owner answers it. */
export function Banner({ icon, actions, children }: BannerProps) {
  return (
    <div className="surface banner">
      <IconView icon={icon} />
      <div className="banner-content">{children}</div>
      <div className="banner-actions">{actions}</div>
    </div>
  );
}
