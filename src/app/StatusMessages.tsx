import { useEffect } from 'react';
import { useAppModel } from '../blocks/preview/AppContext';
import { htmlToPlainText } from '../platform/htmlToPlainText';
import { useMessages } from '../toolkit/overlays/useMessages';

/** Shows at the lower edge what the server work of the moment has to say. */
export function StatusMessages() {
  const { statusSubject } = useAppModel();
  const messages = useMessages();
  useEffect(
    () =>
      statusSubject.listen(({ visible, normal, text, busy, duration }) => {
        if (!visible) return messages.hide();
        messages.show({ text: htmlToPlainText(text), kind: normal ? 'normal' : 'error', isBusy: busy, duration });
      }),
    [statusSubject, messages],
  );
  return null;
}
