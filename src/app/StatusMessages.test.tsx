// @vitest-environment happy-dom
import { act } from 'react';
import { expect, test, vi } from 'vitest';
import { control, eventually, isThere, show, tap } from '../editor_kit/testScreen';
import { AppModel } from '../model/AppModel';
import { failed, succeeded, working } from '../model/statusMessage';
import { useViews } from '../toolkit/navigation/useViews';
import { useToasts } from '../toolkit/overlays/useToasts';
import { StatusMessages } from './StatusMessages';

const undone = vi.fn();

function Page() {
  const toasts = useToasts();
  const { open } = useViews();
  return (
    <>
      <StatusMessages />
      <button type="button" onClick={() => toasts.offerUndo('Deleted', undone)}>
        Delete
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

test('“Undo” outlasts a save', async () => {
  const model = new AppModel();
  await show(<Page />, { model });
  await tap('Delete');
  await act(async () => model.statusSubject.send(succeeded('Saved')));
  await eventually(() => expect(isThere('Undo')).toBe(false));
  await eventually(() => expect(isThere('Undo')).toBe(true));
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

test('a message waits until the owner looks at the page again, also if the focus was on it', async () => {
  await show(<Page />, { model: new AppModel() });
  await tap('Delete');
  vi.useFakeTimers();
  const lookAway = (isAway: boolean) => {
    vi.spyOn(document, 'hidden', 'get').mockReturnValue(isAway);
    document.dispatchEvent(new Event('visibilitychange'));
  };
  const shownAfter = async (time: number) => {
    await act(async () => void vi.advanceTimersByTime(time));
    return isThere('Undo');
  };
  const undo = control('Undo');
  await act(async () => undo.focus());
  await act(async () => lookAway(true));
  await act(async () => undo.blur());
  const shown = [await shownAfter(60_000)];
  await act(async () => lookAway(false));
  shown.push(await shownAfter(9900), await shownAfter(500));
  vi.useRealTimers();
  expect(shown).toEqual([true, true, false]);
});

test('a double tap on “Undo” undoes one change, and the next tap the one before', async () => {
  await show(<Page />, { model: new AppModel() });
  vi.useFakeTimers();
  const counts: number[] = [];
  for (const name of ['Delete', 'Delete', 'Undo', 'Undo', 'Undo']) {
    await tap(name);
    await act(async () => void vi.advanceTimersByTime(200));
    counts.push(undone.mock.calls.length);
  }
  vi.useRealTimers();
  expect(counts).toEqual([0, 0, 1, 1, 2]);
});
