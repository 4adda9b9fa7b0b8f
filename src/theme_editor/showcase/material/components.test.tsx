// @vitest-environment happy-dom
import { expect, test } from 'vitest';
import { control, isThere, show, tap, type } from '../../../editor_kit/testScreen';
import { M3NavigationDrawer } from './navigation/M3NavigationDrawer';
import { M3Checkboxes } from './selection/M3Checkboxes';
import { M3TextFields } from './textInputs/M3TextFields';

// Three taps on each tile bring it back to where it started, so the fourth row equals the first.
// Option 2 starts mixed, then goes false, true and mixed. The tiles start in different states, so
// one that followed another would break a row.
test('checkboxes go through three states, each by itself', async () => {
  await show(<M3Checkboxes />);
  const options = ['Option 1', 'Option 2', 'Option 3'];
  // The mixed state is tested first, because a mixed tile also reports a plain checked value.
  const states = () => options.map((name) => (control(name).indeterminate ? 'mixed' : control(name).checked));
  const seen = [states()];
  for (let round = 0; round < 3; round++) {
    for (const name of options) await tap(name);
    seen.push(states());
  }
  expect(seen).toEqual([
    [true, 'mixed', false],
    ['mixed', false, true],
    [false, true, 'mixed'],
    [true, 'mixed', false],
  ]);
});

// The typed text has eleven characters, one more than the limit of ten, and must still arrive
// whole. The filled fields come first in the page, so their three values lead the list.
test('fields of one kind share their text, however long it is, and are emptied together', async () => {
  await show(<M3TextFields />);
  const texts = () => [...document.querySelectorAll('input')].map(({ value }) => value);
  await type('Outlined', 'other');
  await type('Filled', 'Eleven char');
  expect(texts()).toEqual([...Array(3).fill('Eleven char'), ...Array(3).fill('other')]);
  await tap('Clear');
  expect(texts()).toEqual([...Array(3).fill(''), ...Array(3).fill('other')]);
});

// Work is tapped in the drawer that was opened, so the one on the page must still show Inbox.
test('the mail drawer opens over the page and keeps what is chosen in it to itself', async () => {
  await show(<M3NavigationDrawer />);
  await tap('Show modal navigation drawer');
  await tap('Work');
  const current = [...document.querySelectorAll('[aria-current=page]')].map(({ textContent }) => textContent);
  expect(current).toEqual(['Inbox', 'Work'].map((label) => expect.stringContaining(label)));
  expect(isThere('Mail', '[role=dialog]')).toBe(true);
});
