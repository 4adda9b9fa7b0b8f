import { reaction } from 'mobx';
import { useContext, useEffect } from 'react';
import { useAppModel } from '../app_context/useApp';
import type { StatusMessage } from '../model/statusMessage';
import { htmlToPlainText } from '../platform/htmlToPlainText';
import { loadForPress } from '../toolkit/navigation/loadForPress';
import { StackContext, useViews } from '../toolkit/navigation/useViews';
import { useToasts } from '../toolkit/overlays/useToasts';
import { useSaveAll } from './useSaveAll';

/** Shows at the lower edge what the server work of the moment has to say. */
export function StatusMessages() {
  const model = useAppModel();
  const { statusSubject } = model;
  const toasts = useToasts();
  const { open } = useViews();
  const saveAll = useSaveAll();
  const stack = useContext(StackContext);
  // “Undo” is for what was done in the design before.
  useEffect(
    () =>
      reaction(
        () => model.design,
        () => toasts.withdrawOffers(),
      ),
    [model, toasts],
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
    const actionFor = ({ needsLogin, offersRest }: StatusMessage) => {
      if (needsLogin) return { label: 'Login', onPress: logIn };
      if (offersRest) return { label: 'Save all', onPress: saveAll };
    };
    return statusSubject.listen((message: StatusMessage) => {
      const { visible, normal, text, busy, duration } = message;
      if (!visible) return toasts.hide();
      const action = actionFor(message);
      toasts.show({
        text: htmlToPlainText(text),
        kind: normal ? 'normal' : 'error',
        isBusy: busy,
        // Time to read why, and to reach the button.
        duration: action ? 10_000 : duration,
        action,
        isOutcome: normal && !busy,
        // After a save, an applied template's toast no longer has to say that “Save” brings it to the app.
        topic: normal && !busy ? 'saving' : undefined,
      });
    });
  }, [model, statusSubject, toasts, open, stack, saveAll]);
  return null;
}
