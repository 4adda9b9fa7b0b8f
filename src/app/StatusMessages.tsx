import { reaction } from 'mobx';
import { useContext, useEffect } from 'react';
import { useAppModel } from '../app_context/useApp';
import type { StatusMessage } from '../model/statusMessage';
import { htmlToPlainText } from '../platform/htmlToPlainText';
import { loadForPress } from '../toolkit/navigation/loadForPress';
import { StackContext, useViews } from '../toolkit/navigation/useViews';
import { useMessages } from '../toolkit/overlays/useMessages';

/** Shows at the lower edge what the server work of the moment has to say. */
export function StatusMessages() {
  const model = useAppModel();
  const { statusSubject } = model;
  const messages = useMessages();
  const { open } = useViews();
  const stack = useContext(StackContext);
  // “Undo” is for what was done in the design before.
  useEffect(
    () =>
      reaction(
        () => model.design,
        () => messages.withdrawOffers(),
      ),
    [model, messages],
  );
  useEffect(() => {
    const logIn = async () => {
      const loaded = await loadForPress(import('./sites/LoginPage'));
      if (!loaded) return;
      const { design } = model;
      await open(<loaded.LoginPage />);
      // What is still open belongs to the design before, and further changes would be kept nowhere.
      if (design !== model.design) stack?.closeAll();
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
        topic: normal && !busy ? 'saving' : undefined,
      });
    });
  }, [model, statusSubject, messages, open, stack]);
  return null;
}
