import { observable, runInAction } from 'mobx';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { ToastQueue } from './ToastQueue';

beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());

const updating = { text: 'Updating', kind: 'work' } as const;
const deleted = { text: 'Deleted', action: { label: 'Undo', onPress: () => {} } };
const saved = { text: 'Saved', action: { label: 'Save all', onPress: () => {} }, isResult: true };
const success = { text: 'Saved', isResult: true };
const failed = { text: 'Server Error', kind: 'error' } as const;

function queueAfter(
  ...steps: ('hide' | 'try again' | 'leave' | 'hold' | 'release' | 'cover' | 'uncover' | number | { text: string })[]
) {
  const queue = new ToastQueue();
  for (const step of steps) {
    if (step === 'hide') queue.hide();
    else if (step === 'try again') queue.dismissResults();
    else if (step === 'leave') queue.dismissActions();
    else if (step === 'hold' || step === 'release') queue.hold(step === 'hold');
    else if (step === 'cover' || step === 'uncover') queue.cover(step === 'cover');
    else if (typeof step === 'number') vi.advanceTimersByTime(step);
    else queue.show(step);
  }
  return queue.isLeaving ? null : (queue.shown?.text ?? null);
}

test.each([
  ['work that ends in time leaves nothing', [updating, 1000, 'hide', 1000], null],
  ['nothing to hide', ['hide', updating], 'Updating'],
  ['a message waits for the one before it', [updating, failed, 29_000], 'Updating'],
  ['an error is read for 4 seconds after the work that failed', [updating, 9000, 'hide', failed, 4000], 'Server Error'],
  ['and then goes', [updating, 9000, 'hide', failed, 4500], null],
  ['a failure that hides its message twice shows its error', [updating, 'hide', failed, 'hide', 200], 'Server Error'],
  ['other work that ends meanwhile leaves the error', [failed, 1000, updating, 'hide', 2000], 'Server Error'],
  ['and its own message never comes', [failed, 1000, updating, 'hide', 4000], null],
  ['nor does that of work that ends while another message leaves', [updating, 'hide', updating, 'hide', 200], null],
  ['a good word stays to be read, too', [{ text: 'Published' }, updating, 'hide', 200], 'Published'],
  [
    'of two things done one after the other, the second is told at once',
    [{ text: 'One' }, { text: 'Two' }, 200],
    'Two',
  ],
  ['errors go when the owner tries again', [failed, failed, 'try again', 200], null],
  ['a failure doesn’t wait behind a success', [{ text: 'Saved' }, 'try again', failed, 200], 'Server Error'],
  ['work that goes on is still told of', [updating, 'try again', 200], 'Updating'],
  ['and what can be undone stays so', [deleted, 'try again', 200], 'Deleted'],
  ['there is time to reach what it offers', [deleted, 9900], 'Deleted'],
  ['it stays while the mouse or the focus is on it', [deleted, 'hold', 60_000], 'Deleted'],
  ['and some time after it has left', [deleted, 9000, 'hold', 60_000, 'release', 9900], 'Deleted'],
  ['and then goes', [deleted, 'hold', 60_000, 'release', 10_200], null],
  ['a page that opens gives a success no new time', [success, 3000, 'cover', 'uncover', 1200], null],
  ['an open dialog takes no time from it', [deleted, 'cover', 60_000, 'uncover', 9900], 'Deleted'],
  ['and what the dialog has to tell comes at once', [failed, 'cover', 1000, { ...failed, text: 'No' }, 200], 'No'],
  ['before the rest', [failed, 'cover', { ...failed, text: 'No' }, 200, 'uncover', 4200], 'Server Error'],
  ['what can be undone is what was done last', [deleted, 1000, { ...deleted, text: 'Renamed' }, 200], 'Renamed'],
  ['an error doesn’t wait until nothing is offered any more', [deleted, 1000, failed, 200], 'Server Error'],
  ['what was offered comes back', [deleted, 1000, updating, 'hide', { text: 'Saved' }, 4500], 'Deleted'],
  ['also after what a save offers', [deleted, 1000, saved, 200, 10_200], 'Deleted'],
  ['whose message comes at once, also after a fast one', [deleted, 1000, updating, 'hide', saved, 200], 'Saved'],
  ['which goes when the owner saves again', [saved, 'try again', 200], null],
  ['a failure is read though the mouse rests on a success', [success, 'hold', failed, 200], 'Server Error'],
  ['it doesn’t wait behind any other good word either', [{ text: 'Copied' }, failed, 200], 'Server Error'],
  [
    'what a question has dropped can be brought back after further saves',
    [deleted, 'try again', updating, 'hide', success, 4500],
    'Deleted',
  ],
  ['who is about to take it isn’t disturbed', [deleted, 'hold', failed, 1000], 'Deleted'],
  ['what was offered ends with what it was meant for', [deleted, 1000, 'leave', 200], null],
  ['also while it waits behind another message', [deleted, 1000, failed, 200, 'leave', 4200], null],
  ['what only tells stays to be read', [failed, 1000, 'leave', 200], 'Server Error'],
  ['work that still goes on is told of', [updating, { ...updating, text: 'Loading' }, 'hide', 200], 'Loading'],
])('%s', (_why, steps, text) => expect(queueAfter(...(steps as (typeof updating)[]))).toBe(text));

function undoAll(queue: ToastQueue) {
  vi.advanceTimersByTime(200);
  while (queue.shown) {
    const { action } = queue.shown;
    queue.dismiss();
    action!.onPress!();
    vi.advanceTimersByTime(200);
  }
}

test.each([
  ['one after the other', 1000, () => 'The block has new colors'],
  ['also where they were done in haste', 0, () => 'The block has new colors'],
  ['also where each is named', 0, (step: number) => `Page ${step} deleted`],
  ['also where the owner looked at each for a while', 20_000, (step: number) => `Design ${step}`, {}],
])('what was done three times is taken back step by step, %s', (_how, pause, textOf, subject?: object) => {
  const queue = new ToastQueue();
  const undone: number[] = [];
  for (const step of [1, 2, 3]) {
    queue.offerUndo(textOf(step), () => undone.push(step), subject);
    if (step < 3) vi.advanceTimersByTime(pause);
  }
  undoAll(queue);
  expect(undone).toEqual([3, 2, 1]);
});

test('“Undo” leads from one design to the one before, and not on to what was done long ago', () => {
  const queue = new ToastQueue();
  const undone: string[] = [];
  const offer = (what: string, subject?: object) => queue.offerUndo(what, () => undone.push(what), subject);
  const theme = {};
  offer('Page deleted');
  offer('Design 1', theme);
  vi.advanceTimersByTime(20_000);
  offer('Design 2', theme);
  undoAll(queue);
  expect(undone).toEqual(['Design 2', 'Design 1']);
});

test.each([1000, 0])('changes that replace each other, %i ms apart, are taken back one by one, too', (pause) => {
  const queue = new ToastQueue();
  const color = observable.box('own');
  const set = (next: string) => runInAction(() => color.set(next));
  for (const next of ['red', 'green', 'blue']) {
    const before = color.get();
    set(next);
    queue.offerUndo(
      'Colored',
      Object.assign(() => set(before), { isOver: () => color.get() !== next }),
    );
    vi.advanceTimersByTime(pause);
  }
  vi.advanceTimersByTime(200);
  for (const expected of ['green', 'red', 'own']) {
    queue.shown!.action!.onPress!();
    expect(color.get()).toBe(expected);
    vi.advanceTimersByTime(200);
  }
  expect(queue.shown).toBeNull();
});

test('“Undo” goes once nothing is left to undo, also while another message is shown', () => {
  const queue = new ToastQueue();
  const isOver = observable.box(false);
  const undo = Object.assign(() => {}, { isOver: () => isOver.get() });
  const end = (is: boolean) => runInAction(() => isOver.set(is));
  queue.offerUndo('Colored', undo);
  end(true);
  expect(queue.isLeaving).toBe(true);
  vi.advanceTimersByTime(200);

  end(false);
  queue.offerUndo('Colored', undo);
  queue.show(failed);
  vi.advanceTimersByTime(200);
  end(true);
  vi.advanceTimersByTime(4200);
  expect(queue.shown).toBeNull();
});
