import { Button } from '../../../../toolkit/controls/Button';
import { useMessages } from '../../../../toolkit/overlays/useMessages';
import { Samples } from '../../../../toolkit/samples/Samples';

export function M3SnackBarButton() {
  const messages = useMessages();
  const show = () =>
    messages.show({ text: 'This is a snackbar', hasCloseButton: true, duration: 4000, topic: 'snackbar' });
  return (
    <Samples>
      <Button kind="text" onPress={show}>
        <strong>Show snackbar</strong>
      </Button>
    </Samples>
  );
}
