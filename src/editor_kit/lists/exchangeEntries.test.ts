import { expect, test } from 'vitest';
import { exchangeEntries } from './exchangeEntries';

test.each([
  [0, 4, 'DBCA', 'the first below the last: no other entry moves'],
  [3, 0, 'DBCA', 'the last above the first'],
  [1, 4, 'ADCB', 'to the end'],
  [2, 1, 'ACBD', 'by one place it is the same as a move'],
  [1, 1, 'ABCD', 'back to its place, above itself'],
  [1, 2, 'ABCD', 'and below itself'],
  [1, 9, 'ABCD', 'out of the list'],
])('ABCD, %i dropped in gap %i: %s (%s)', (position, gap, expected) => {
  const entries = [...'ABCD'];
  exchangeEntries(entries, position, gap);
  expect(entries.join('')).toBe(expected);
});
