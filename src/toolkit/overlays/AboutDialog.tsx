import type { ReactNode } from 'react';
import type { Glyph } from '../../catalogues/icons/glyph';
import { Button } from '../controls/Button';
import { useViews } from '../navigation/useViews';
import { Dialog } from './Dialog';

export interface AboutDialogProps {
  name: string;
  version: string;
  icon?: Glyph;
  children?: ReactNode;
}

export function AboutDialog({ name, version, icon, children }: AboutDialogProps) {
  const { close } = useViews();
  return (
    <Dialog
      title={name}
      icon={icon}
      actions={
        <Button kind="text" onPress={() => close()}>
          Close
        </Button>
      }
    >
      <p>Version {version}</p>
      {children}
    </Dialog>
  );
}
