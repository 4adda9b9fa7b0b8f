// @vitest-environment happy-dom
import { act } from 'react';
import { expect, test } from 'vitest';
import { eventually, isThere, show } from '../editor_kit/testScreen';
import { AppModel } from '../model/AppModel';
import { useMessages } from '../toolkit/overlays/useMessages';
import { StatusMessages } from './StatusMessages';

test('“Undo” ends with the design in which something was done', async () => {
  const model = new AppModel();
  let messages!: ReturnType<typeof useMessages>;
  const Page = () => {
    messages = useMessages();
    return <StatusMessages />;
  };
  await show(<Page />, { model });
  await act(async () => messages.offerUndo('Deleted', () => {}));
  expect(isThere('Undo')).toBe(true);
  await act(async () => model.openDesign('another vendor'));
  await eventually(() => expect(isThere('Undo')).toBe(false));
});
