// @vitest-environment happy-dom
import { act } from 'react';
import { expect, test } from 'vitest';
import { eventually, isThere, show, tap } from '../editor_kit/testScreen';
import { AppModel } from '../model/AppModel';
import { useMessages } from '../toolkit/overlays/useMessages';
import { StatusMessages } from './StatusMessages';

function Page() {
  const messages = useMessages();
  return (
    <>
      <StatusMessages />
      <button type="button" onClick={() => messages.offerUndo('Deleted', () => {})}>
        Delete
      </button>
    </>
  );
}

test('“Undo” ends with the design in which something was done', async () => {
  const model = new AppModel();
  await show(<Page />, { model });
  await tap('Delete');
  expect(isThere('Undo')).toBe(true);
  await act(async () => model.openDesign('another vendor'));
  await eventually(() => expect(isThere('Undo')).toBe(false));
});
