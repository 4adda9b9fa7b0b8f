import type { ReactNode } from 'react';
import type { Glyph } from '../../catalogues/icons/glyph';
import { IconView } from '../controls/IconView';
import { AsInEditor } from '../theme/AsInEditor';
import './Notice.css';

export interface NoticeProps {
  icon: Glyph;
  title: string;
  /** A button that helps, such as “Try again”. */
  action?: ReactNode;
  children?: ReactNode;
}

/** Takes the place of missing content and says why there is none. */
export function Notice({ icon, title, action, children }: NoticeProps) {
  return (
    <div className="notice">
      <span className="notice-icon">
        <IconView icon={icon} size={32} />
      </span>
      <h2>{title}</h2>
      {children && <p>{children}</p>}
      {/* On the simulated phone, too, where texts have the colours that customers see. */}
      {action && <AsInEditor>{action}</AsInEditor>}
    </div>
  );
}
