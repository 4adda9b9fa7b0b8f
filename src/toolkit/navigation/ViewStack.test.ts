import { createElement } from 'react';
import { expect, test, vi } from 'vitest';
import { ViewStack } from './ViewStack';

const page = createElement('p');

test('a page gives its result, and Back gives none', async () => {
  const stack = new ViewStack();
  const first = stack.open<string>(page);
  const view = stack.top;
  view?.close('chosen');
  view?.close('pressed again while it leaves');
  expect(await first).toBe('chosen');

  const second = stack.open<string>(page);
  expect(stack.goBack()).toBe(true);
  expect(await second).toBeUndefined();
  expect(stack.goBack()).toBe(false);
});

test('a page that closes takes along what lies above it, and nothing else', async () => {
  const stack = new ViewStack();
  stack.open(page);
  const editor = stack.open<string>(page);
  const dialog = stack.open<string>(page);
  stack.views[1]?.close('saved');
  expect([await editor, await dialog]).toEqual(['saved', undefined]);
  expect(stack.top).toBe(stack.views[0]);
});

test('pages cover what lies below them, dialogs don’t, and in a wide window a page stays visible beside others', () => {
  const stack = new ViewStack();
  for (const place of ['over', 'beside', 'beside'] as const) {
    stack.open(page, null, place);
    stack.top?.showPage(false);
  }
  stack.open(page);
  const covered = (isWide: boolean) => [null, ...stack.views].map((view) => stack.isCovered(view, isWide));
  expect(covered(true)).toEqual([true, false, true, false, false]);
  expect(covered(false)).toEqual([true, true, true, false, false]);
  stack.closeAll();
  expect(stack.isCovered(null, false)).toBe(false);
});

test('what opens instead takes the place of all that was opened from the same page', async () => {
  const stack = new ViewStack();
  const settings = stack.open(page, null, 'replace');
  const picker = stack.open(page, null, 'beside', stack.top);
  stack.open(page, null, 'replace');
  expect([await settings, await picker]).toEqual([undefined, undefined]);
  expect([stack.views.length, stack.depth]).toEqual([1, 1]);
});

/** Opens a page beside another one, with input that counts at once. */
function typeOn(stack: ViewStack) {
  const text = { current: '' };
  stack.open(page, null, 'replace');
  const kept = stack.open(page, null, 'beside', stack.top);
  stack.top!.unsavedInput = () => {
    const typed = text.current;
    return typed ? { result: typed, takeBack: () => Object.assign(text, { current: '' }) } : undefined;
  };
  return { text, kept };
}

test('what was typed is taken back and offered once more to who goes back, and stays when they go on elsewhere', async () => {
  const stack = new ViewStack();
  const offers: (() => void)[] = [];
  stack.toasts.show = ({ action }) => offers.push(action!.onPress!);
  const first = typeOn(stack);
  stack.keepInput();
  first.text.current = 'typed after a save';
  stack.goBack();
  expect([first.text.current, offers.length]).toEqual(['', 1]);
  offers[0]!();
  expect(await first.kept).toBe('typed after a save');

  const second = typeOn(stack);
  second.text.current = 'another block';
  const third = typeOn(stack);
  third.text.current = 'another tab';
  stack.closeAll();
  expect(await Promise.all([second.kept, third.kept])).toEqual([undefined, undefined]);
  expect([second.text.current, third.text.current, offers.length]).toEqual(['another block', 'another tab', 1]);
});

test('what a save has sent stays, though the owner goes back from there', async () => {
  const stack = new ViewStack();
  const { text, kept } = typeOn(stack);
  text.current = 'typed';
  stack.open(page);
  stack.keepInput();
  stack.goBack();
  stack.goBack();
  expect([await kept, text.current]).toEqual([undefined, 'typed']);
});

test('what doesn’t count yet is offered, whatever closes its page', async () => {
  const stack = new ViewStack();
  const offer = vi.fn();
  stack.toasts.show = offer;
  for (const close of [() => stack.goBack(), () => stack.closeAll()]) {
    stack.open(page);
    stack.top!.unsavedInput = () => ({ result: 'half' });
    stack.keepInput();
    close();
  }
  expect(offer).toHaveBeenCalledTimes(2);
});

test('a page that is closing isn’t asked for its input again', () => {
  const stack = new ViewStack();
  const unsavedInput = vi.fn();
  stack.open(page);
  stack.top!.unsavedInput = unsavedInput;
  stack.top!.close('typed');
  stack.keepInput();
  stack.clearAbove(null);
  expect(unsavedInput).toHaveBeenCalledOnce();
});

test.each([
  ['picking a color leaves the offer to keep what was typed', { takeBack: () => {} }, true],
  ['saving a newer text ends the offer, which would replace it', { result: 'newer' }, false],
])('after going back, %s', (_what, input, stays) => {
  const stack = new ViewStack();
  stack.open(page);
  stack.top!.unsavedInput = () => ({ result: 'half' });
  stack.goBack();
  stack.open(page);
  stack.top!.unsavedInput = () => input;
  stack.top!.close(true);
  expect(stack.toasts.shown !== null && !stack.toasts.isLeaving).toBe(stays);
  stack.toasts.dismiss();
});

test('one step can close a dialog and open a page', () => {
  const stack = new ViewStack();
  stack.open(page);
  stack.top?.close(true);
  stack.open(page);
  expect(stack.top).toBe(stack.views[1]);
});

test('Back closes what was opened last, wherever it stands in view', () => {
  const application = new ViewStack();
  const device = new ViewStack(application);
  application.open(page);
  device.open(page);

  application.goBack();
  expect([device.top, application.top]).toEqual([undefined, application.views[0]]);
  device.open(page);
  device.isPaused = true;
  device.goBack();
  expect([device.top, application.top]).toEqual([device.views[1], undefined]);
});

test('what opened a menu gets the focus back from the page that the menu led to', () => {
  const focus = vi.fn();
  const [tile, entry] = [{ isConnected: true, focus }, {}] as unknown as Element[];
  const document = { activeElement: tile };
  const stack = new ViewStack();
  stack.element = { ownerDocument: document } as unknown as HTMLElement;

  stack.open(page);
  const menu = stack.views[0]!;
  menu.element = { contains: (element: unknown) => element === entry } as HTMLElement;
  document.activeElement = entry!;
  menu.close();
  stack.open(page);
  stack.top?.returnFocus?.();
  expect(focus).toHaveBeenCalled();
});
