// @vitest-environment happy-dom
import { act } from 'react';
import { expect, test } from 'vitest';
import { eventually, isThere, show, tap } from '../editor_kit/testScreen';
import { AppModel } from '../model/AppModel';
import { failed, succeeded, working } from '../model/statusMessage';
import { useViews } from '../toolkit/navigation/useViews';
import { useToasts } from '../toolkit/overlays/useToasts';
import { StatusMessages } from './StatusMessages';

function Page() {
  const toasts = useToasts();
  const { open } = useViews();
  return (
    <>
      <StatusMessages />
      <button type="button" onClick={() => toasts.offerUndo('Deleted', () => {})}>
        Delete
      </button>
      <button type="button" onClick={() => toasts.offerUndo('“Save” brings it to the app', () => {}, 'saving')}>
        Apply
      </button>
      <button type="button" onClick={() => void open(<p>Entries</p>)}>
        Menu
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

test('“Saved” replaces what asked the owner to save', async () => {
  const model = new AppModel();
  await show(<Page />, { model });
  await tap('Apply');
  await act(async () => model.statusSubject.send(succeeded('Saved')));
  await eventually(() => expect(isThere('Saved')).toBe(true));
  await eventually(() => expect(isThere('Saved')).toBe(false));
  expect(isThere('Undo')).toBe(false);
});

test('the home page alone tells why the design didn’t load', async () => {
  const model = new AppModel();
  await show(<Page />, { model });
  model.designProblem = new Error('No answer');
  const messages = [working('Loading'), failed('No answer'), failed('Something else')];
  await act(async () => messages.forEach((message) => void model.statusSubject.send(message)));
  await eventually(() => expect(document.querySelector('.toast')!.textContent).toBe('Something else'));
});

test('what happens while a menu is open is told once it has closed', async () => {
  const model = new AppModel();
  await show(<Page />, { model });
  await tap('Menu');
  await act(async () => model.statusSubject.send(failed('No answer')));
  expect(document.querySelector('.toast')).toBeNull();
  await act(async () => window.dispatchEvent(new KeyboardEvent('keydown', { key: 'Escape' })));
  expect(document.querySelector('.toast')!.textContent).toBe('No answer');
});
