import type { ReactNode } from 'react';
import type { Glyph } from '../../catalogues/icons/glyph';
import { IconView } from '../controls/IconView';
import './Notice.css';

export interface NoticeProps {
  icon: Glyph;
  title: string;
  /** What to do about it: a button. */
  action?: ReactNode;
  children?: ReactNode;
}

/** Stands where content would be, and says why there is none. */
export function Notice({ icon, title, action, children }: NoticeProps) {
  return (
    <div className="notice">
      <span className="notice-icon">
        <IconView icon={icon} size={32} />
      </span>
      <h2>{title}</h2>
      {children && <p>{children}</p>}
      {action}
    </div>
  );
}
