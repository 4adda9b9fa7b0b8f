// @vitest-environment happy-dom
import { reaction } from 'mobx';
import { act } from 'react';
import { expect, test, vi } from 'vitest';
import { progressIndicatorSettings } from '../model/shopSettings';
import { ColorField, type ColorFieldProps } from './ColorField';
import { colorCode } from './color/colorCode';
import { control, eventually, show, tap, type } from './testScreen';

const BLUE = 0xff2196f3;
const RED = 0xfff44336;

/** Shows the field for a record's colour. The returned list gets each colour that the record has from then on. */
async function showField(value: number | null = BLUE, field: Partial<ColorFieldProps> = {}) {
  const settings = progressIndicatorSettings.make({ primaryColor: value });
  const onChange = (color: number) => Object.assign(settings, { primaryColor: color });
  const changes: (number | null)[] = [];
  reaction(
    () => settings.primaryColor,
    (color) => changes.push(color),
  );
  await show(<ColorField label="Title Color" {...{ value, onChange, ...field }} />);
  return changes;
}

test.each([
  ['a colour shows at once', BLUE, ['Red'], 'OK', [RED]],
  ['"Cancel" brings back what was there', BLUE, ['Red', '100'], 'Cancel', [RED, 0xffffcdd2, BLUE]],
  ['also nothing', null, ['Red'], 'Dismiss', [RED, null]],
  ['what was not touched stays untouched', BLUE, [], 'Cancel', []],
  ['a clear colour becomes one that is seen', 0, ['Red'], 'OK', [RED]],
  ['a translucent one stays translucent', 0x802196f3, ['Red'], 'OK', [0x80f44336]],
])('%s', async (_what, before, picked, end, expected) => {
  const changes = await showField(before);
  for (const name of ['Title Color', ...picked, end]) await tap(name);
  expect(changes).toEqual(expected);
});

test('the colour in force stands where none is set, and the picker begins with it', async () => {
  const changes = await showField(null, { inTheme: () => RED });
  expect(document.querySelector('.list-tile')!.textContent).toContain('As in the theme');
  await tap('Title Color');
  expect(control('Color code').value).toBe(colorCode(RED));
  for (const name of ['Green', 'Cancel']) await tap(name);
  expect(changes).toEqual([0xff4caf50, null]);
});

test('Escape closes the picker from among its colours, too', async () => {
  const changes = await showField();
  await tap('Title Color');
  await tap('Red');
  const press = new KeyboardEvent('keydown', { key: 'Escape', bubbles: true, cancelable: true });
  await act(async () => control('Red').dispatchEvent(press));
  expect(changes).toEqual([RED, BLUE]);
});

test('a colour that nothing may shine through stays opaque, whatever code is given', async () => {
  const changes = await showField(BLUE, { isOpaque: true });
  await tap('Title Color');
  await type('Color code', '#80F44336');
  expect(changes).toEqual([RED]);
});

test.each([
  ['#0048AB', [0xff0048ab], 'closes'],
  ['#fff', [0xffffffff], 'closes'],
  ['#0048A', [], 'says what is wrong'],
  ['#0048AB9', [0xff0048ab, BLUE], 'says what is wrong'],
  ['tomato', [], 'says what is wrong'],
])('"%s", typed letter by letter, gives the colours %j, and "OK" %s', async (code, expected, end) => {
  const changes = await showField();
  await tap('Title Color');
  for (let length = 0; length <= code.length; length++) await type('Color code', code.slice(0, length));
  const field = control('Color code');
  await act(async () => field.blur());
  expect(changes).toEqual(expected);
  await tap('OK');
  expect(document.activeElement === field).toBe(end !== 'closes');
  expect(field.getAttribute('aria-invalid')).toBe(end === 'closes' ? null : 'true');
});

test('the old code is selected, so that typing replaces it', async () => {
  await showField();
  await tap('Title Color');
  const field = control('Color code');
  await act(async () => field.focus());
  expect([field.selectionStart, field.selectionEnd]).toEqual([0, colorCode(BLUE).length]);
});

test.each([
  ['a browser that refuses to paste', () => Promise.reject(new Error('denied')), 'The browser refused'],
  ['a clipboard without a colour', async () => 'tomato', 'There is no color code'],
])('%s is called what it is', async (_what, readText, said) => {
  vi.spyOn(navigator.clipboard, 'readText').mockImplementation(readText);
  await showField();
  await tap('Title Color');
  await tap('Paste');
  await eventually(() => expect(document.querySelector('.toast')?.textContent).toContain(said));
});
