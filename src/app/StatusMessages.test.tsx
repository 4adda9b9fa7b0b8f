// @vitest-environment happy-dom
import { act } from 'react';
import { expect, test } from 'vitest';
import { eventually, isThere, show, tap } from '../editor_kit/testScreen';
import { AppModel } from '../model/AppModel';
import { useToasts } from '../toolkit/overlays/useToasts';
import { StatusMessages } from './StatusMessages';

function Page() {
  const toasts = useToasts();
  return (
    <>
      <StatusMessages />
      <button type="button" onClick={() => toasts.offerUndo('Deleted', () => {})}>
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
