import { reaction } from 'mobx';
import { useContext, useEffect } from 'react';
import { useAppModel } from '../app_context/useApp';
import type { StatusMessage } from '../model/statusMessage';
import { htmlToPlainText } from '../platform/htmlToPlainText';
import { StackContext, useViews } from '../toolkit/navigation/useViews';
import { useToasts } from '../toolkit/overlays/useToasts';
import { selectedTab } from './selectedTab';
import { openLogin } from './sites/openLogin';
import { useSaveAll } from './useSaveAll';

/** Turns status messages into toasts. The component itself draws nothing. */
export function StatusMessages() {
  const model = useAppModel();
  const { statusSubject } = model;
  const toasts = useToasts();
  const views = useViews();
  const saveAll = useSaveAll();
  const stack = useContext(StackContext);
  // An "Undo" toast belongs to the previous design, so it closes when another design opens.
  useEffect(
    () =>
      reaction(
        () => model.design,
        () => toasts.dismissActions(),
      ),
    [model, toasts],
  );
  useEffect(() => {
    const actionFor = ({ afterLogin, offersRest, offersReload, undo }: StatusMessage) => {
      if (undo) return { label: 'Undo', onPress: undo };
      if (afterLogin) return { label: 'Login', onPress: async () => (await openLogin(views)) && afterLogin() };
      if (offersRest) return { label: 'Save all', onPress: saveAll };
      if (offersReload) return { label: 'Load anew', onPress: () => location.reload() };
    };
    /** Until the design has loaded, the home page itself shows the progress or the problem. */
    const isOnHomePage = ({ kind, text }: StatusMessage) =>
      !model.design.homePage.isLoaded &&
      selectedTab.get() === 0 &&
      !stack?.top &&
      (kind === 'work' || text === model.designProblem?.message);
    return statusSubject.listen((message: StatusMessage) => {
      const { text, kind, undo, offersReload } = message;
      const top = stack?.top;
      if (!text) return toasts.hide();
      if (isOnHomePage(message)) return;
      toasts.show({
        text: htmlToPlainText(text),
        kind,
        action: actionFor(message),
        // What was dropped can still be brought back after further saves.
        isResult: !undo,
        isOver: offersReload ? () => stack?.top !== top : undefined,
      });
    });
  }, [model, statusSubject, toasts, views, stack, saveAll]);
  return null;
}
