import type { ReactNode } from 'react';
import type { Glyph } from '../../catalogues/icons/glyph';
import { IconView } from '../controls/IconView';
import { DialogFrame } from './DialogFrame';

export interface DialogProps {
  title: string;
  icon?: Glyph;
  /** Buttons, the one that goes on last. */
  actions?: ReactNode;
  children?: ReactNode;
}

/** To be opened with `useViews`; `close` in its actions gives the result. */
export const Dialog = ({ title, icon, actions, children }: DialogProps) => (
  <DialogFrame label={title}>
    {icon && (
      <div className="dialog-icon">
        <IconView icon={icon} size={50} />
      </div>
    )}
    <h2 className="dialog-title">{title}</h2>
    <div className="dialog-content">{children}</div>
    {actions && <div className="dialog-actions">{actions}</div>}
  </DialogFrame>
);
