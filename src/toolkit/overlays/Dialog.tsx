import type { ReactNode } from 'react';
import { Dialog as AriaDialog, Heading } from 'react-aria-components';
import type { Glyph } from '../../catalogues/icons/glyph';
import { IconView } from '../controls/IconView';
import '../controls/Surface.css';
import { useLook } from '../theme/useLook';
import './Dialog.css';
import { Scrim } from './Scrim';

export interface DialogProps {
  title: string;
  icon?: Glyph;
  /** Buttons, the one that goes on last. */
  actions?: ReactNode;
  children?: ReactNode;
}

/** To be opened with `useViews`; `close` in its actions gives the result. */
export function Dialog(dialog: DialogProps) {
  const { material3 } = useLook();
  return (
    <>
      <Scrim />
      {/* On a simulated device the title isn't found by its id. */}
      <AriaDialog aria-label={dialog.title} className="surface dialog" data-material={material3 ? 3 : 2}>
        <DialogParts {...dialog} />
      </AriaDialog>
    </>
  );
}

/** How a dialog looks, as a part of a page. */
export function DialogSample(dialog: DialogProps) {
  const { material3 } = useLook();
  return (
    <section className="surface dialog" data-material={material3 ? 3 : 2}>
      <DialogParts {...dialog} />
    </section>
  );
}

function DialogParts({ title, icon, actions, children }: DialogProps) {
  return (
    <>
      {icon && (
        <div className="dialog-icon">
          <IconView icon={icon} />
        </div>
      )}
      <Heading slot="title" className="dialog-title">
        {title}
      </Heading>
      <div className="dialog-content">{children}</div>
      {actions && <div className="dialog-actions">{actions}</div>}
    </>
  );
}
