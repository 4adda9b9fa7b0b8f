import { ConfirmDialog } from '../../overlays/ConfirmDialog';
import { useLook } from '../../theme/useLook';

/** Material 2 writes the labels of buttons in capitals. */
export function LocationAlertDialog() {
  const { material3 } = useLook();
  const [cancel, allow] = material3 ? ['Cancel', 'Allow'] : ['CANCEL', 'ALLOW'];
  return (
    <ConfirmDialog title="Allow location services" cancelLabel={cancel} confirmLabel={allow}>
      Let us help determine location. This means sending anonymous location data to us
    </ConfirmDialog>
  );
}
