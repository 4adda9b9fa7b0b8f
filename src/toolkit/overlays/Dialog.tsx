import type { ReactNode } from 'react';
import type { Glyph } from '../../catalogues/icons/glyph';
import { IconView } from '../controls/IconView';
import { DialogFrame } from './DialogFrame';

export interface DialogProps {
  title: string;
  icon?: Glyph;
  /** Buttons below the content; the one that confirms comes last. */
  actions?: ReactNode;
  children?: ReactNode;
}

/** Open this dialog with `useViews`. The buttons in `actions` pass the result to `close`. */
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
