import { useEffect } from 'react';
import { useAppModel } from '../app_context/useApp';
import type { StatusMessage } from '../model/statusMessage';
import { htmlToPlainText } from '../platform/htmlToPlainText';
import { loadForPress } from '../toolkit/navigation/loadForPress';
import { useViews } from '../toolkit/navigation/useViews';
import { useMessages } from '../toolkit/overlays/useMessages';

/** Shows at the lower edge what the server work of the moment has to say. */
export function StatusMessages() {
  const { statusSubject } = useAppModel();
  const messages = useMessages();
  const { open } = useViews();
  useEffect(() => {
    const logIn = async () => {
      const loaded = await loadForPress(import('./sites/LoginPage'));
      if (!loaded) return;
      messages.dismiss();
      open(<loaded.LoginPage />);
    };
    return statusSubject.listen(({ visible, normal, text, busy, duration, needsLogin }: StatusMessage) => {
      if (!visible) return messages.hide();
      messages.show({
        text: htmlToPlainText(text),
        kind: normal ? 'normal' : 'error',
        isBusy: busy,
        // Time to read why, and to reach the button.
        duration: needsLogin ? 10_000 : duration,
        action: needsLogin ? { label: 'Login', onPress: logIn } : undefined,
      });
    });
  }, [statusSubject, messages, open]);
  return null;
}
