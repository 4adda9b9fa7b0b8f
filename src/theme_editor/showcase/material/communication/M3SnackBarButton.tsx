import { Button } from '../../../../toolkit/controls/Button';
import { useToasts } from '../../../../toolkit/overlays/useToasts';
import { Samples } from '../../../../toolkit/samples/Samples';

export function M3SnackBarButton() {
  const toasts = useToasts();
  const show = () =>
    toasts.show({ text: 'This is a snackbar', hasCloseButton: true, duration: 4000, topic: 'snackbar' });
  return (
    <Samples>
      <Button kind="text" onPress={show}>
        <strong>Show snackbar</strong>
      </Button>
    </Samples>
  );
}
