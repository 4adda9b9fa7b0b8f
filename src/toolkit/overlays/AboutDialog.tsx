import { Button } from '../controls/Button';
import { useViews } from '../navigation/useViews';
import { Dialog } from './Dialog';

export interface AboutDialogProps {
  name: string;
  version: string;
}

/** Tells which application this is. */
export function AboutDialog({ name, version }: AboutDialogProps) {
  const { close } = useViews();
  return (
    <Dialog
      title={name}
      actions={
        <Button kind="text" onPress={() => close()}>
          Close
        </Button>
      }
    >
      Version {version}
    </Dialog>
  );
}
