import { expect, test } from 'vitest';
import { SaveQueue } from './SaveQueue';

test('a window that is loaded anew learns the revision after the save that was under way', async () => {
  const saves = new SaveQueue();
  const told: string[] = [];
  let answer = () => {};
  const slow = new Promise<object>((answered) => (answer = () => answered({})));
  void saves.enqueue('shop', { document: 'page', window: 'before', since: saves.revision }, () => slow);
  const after = saves.revisionFor({}).then(() => told.push('the new window'));
  await saves.revisionFor({ window: 'before' }).then(() => told.push('the window itself'));
  await saves.revisionFor({ document: 'theme' }).then(() => told.push('who opens the theme'));
  answer();
  await after;
  expect(told).toEqual(['the window itself', 'who opens the theme', 'the new window']);
});

test('what was loaded before or during the save of another window is older than that save', async () => {
  const saves = new SaveQueue();
  const save = (window: string, since: number, answer: object | Promise<object> = {}) =>
    saves
      .enqueue('shop', { document: 'page', window, since }, async () => answer)
      .then(
        () => 'saved',
        ({ status }) => status,
      );
  let answer = (_: object) => {};
  const before = saves.revision;
  const slow = save('B', before, new Promise((answered) => (answer = answered)));
  await Promise.resolve();
  const during = saves.revision;
  answer({});
  await slow;
  expect([await save('A', before), await save('A', during)]).toEqual([409, 409]);
  expect(await save('B', before)).toBe('saved');
  expect(await save('A', saves.revision)).toBe('saved');
});
