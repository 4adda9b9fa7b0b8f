import { expect, test } from 'vitest';
import { Saves } from './Saves';

test('what was loaded before or during the save of another window is older than that save', async () => {
  const saves = new Saves();
  const save = (window: string, since: number, answer: object | Promise<object> = {}) =>
    saves
      .inTurn('shop', { document: 'page', window, since }, async () => answer)
      .then(
        (answer) => answer.saves,
        ({ status }) => status,
      );
  let answer = (_: object) => {};
  const before = saves.count;
  const slow = save('B', before, new Promise((answered) => (answer = answered)));
  await Promise.resolve();
  const during = saves.count;
  answer({});
  await slow;
  expect([await save('A', before), await save('A', during)]).toEqual([409, 409]);
  expect(await save('B', before)).toBe(saves.count);
  expect(await save('A', saves.count)).toBe(saves.count);
});
