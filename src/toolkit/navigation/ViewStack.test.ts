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

test('what was typed and not saved is offered once more to who goes back, and taken over when they go on elsewhere', async () => {
  const stack = new ViewStack();
  const type = (text: string) => {
    stack.open(page, null, 'replace');
    const typed = stack.open(page, null, 'beside', stack.top);
    stack.top!.unsavedInput = () => text;
    return typed;
  };
  const offers: (() => void)[] = [];
  stack.offerUnsavedInput = (take) => offers.push(take);
  const texts = [type('')];
  stack.top!.unsavedInput = () => undefined;
  stack.takeUnsavedInput();
  stack.top!.unsavedInput = () => 'gone back';
  stack.goBack();
  expect(offers).toHaveLength(1);
  offers[0]!();
  texts.push(type('another block'));
  texts.push(type('published'));
  stack.takeUnsavedInput();
  texts.push(type('another tab'));
  stack.closeAll();
  expect(await Promise.all(texts)).toEqual(['gone back', 'another block', 'published', 'another tab']);
  expect(offers).toHaveLength(1);
});

test('what a save has sent stays, though the owner goes back from there', async () => {
  const stack = new ViewStack();
  const unsavedInput = vi.fn(() => 'typed');
  const [typed, picked] = [stack.open(page), stack.open(page)];
  stack.views[0]!.unsavedInput = unsavedInput;
  stack.top!.resultIfReplaced = true;
  stack.takeUnsavedInput();
  stack.goBack();
  stack.goBack();
  expect([await typed, await picked]).toEqual([undefined, true]);
  expect(unsavedInput).not.toHaveBeenCalled();
});

test('a page that is closing isn’t asked for its input again', () => {
  const stack = new ViewStack();
  const unsavedInput = vi.fn();
  stack.open(page);
  stack.top!.unsavedInput = unsavedInput;
  stack.top!.close('typed');
  stack.clearAbove(null);
  expect(unsavedInput).not.toHaveBeenCalled();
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
