// @vitest-environment happy-dom
// @vitest-environment-options { "settings": { "handleDisabledFileLoadingAsSuccess": true } }
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { areFontsMissing } from './fetchFont';
import { searchFonts } from './fontFamilies';
import { textStyleForFamily } from './textStyleForFamily';

const added = () => [...document.head.querySelectorAll('link')].map((link) => link.getAttribute('href'));
/** The families that the host was asked for and hasn't answered yet. */
const pending = new Map<string, (status: number) => void>();
vi.stubGlobal(
  'fetch',
  (address: string) =>
    new Promise((resolve) =>
      pending.set(decodeURIComponent(address.replace('/fonts/', '')), (status) =>
        resolve(new Response('', { status })),
      ),
    ),
);

async function answer(status: number) {
  for (const [family, end] of [...pending]) {
    pending.delete(family);
    end(status);
  }
  await vi.advanceTimersByTimeAsync(0);
}

beforeEach(() => void vi.useFakeTimers());
afterEach(async () => {
  while (pending.size > 0) await answer(200);
  document.head.replaceChildren();
});

test.each([
  ['ABeeZee', '"ABeeZee", "Roboto Variable", sans-serif', 'the first family'],
  ['Zilla Slab Highlight', '"Zilla Slab Highlight", "Roboto Variable", sans-serif', 'the last family'],
  ['Roboto Mono', '"Roboto Mono", "Roboto Variable", sans-serif', 'not the Roboto that it begins with'],
  ['Noto Sans', '"Noto Sans Variable", "Roboto Variable", sans-serif', 'ships with the application'],
  ['Roboto', '"Roboto Variable", sans-serif', 'ships with the application'],
  ['default', '"Roboto Variable", sans-serif', 'no font chosen'],
  ['Default', '"Roboto Variable", sans-serif', 'nor in a block'],
  ['x", url(//evil', '"Roboto Variable", sans-serif', 'a name that a site made up'],
  [undefined, '"Roboto Variable", sans-serif', 'none'],
])('%s: %s, %s', (family, fontFamily, _why) => expect(textStyleForFamily(family)).toEqual({ fontFamily }));

test('a font is fetched once, and again some time after it could not be had', async () => {
  const isThere = async (status: number) => {
    textStyleForFamily('Open Sans');
    textStyleForFamily('Open Sans');
    textStyleForFamily('Roboto');
    await answer(status);
    return added().includes('/fonts/Open%20Sans');
  };
  expect(await isThere(502)).toBe(false);
  expect(areFontsMissing()).toBe(true);
  expect(await isThere(200)).toBe(false);
  vi.runAllTimers();
  expect(await isThere(200)).toBe(true);
  expect(areFontsMissing()).toBe(false);
  expect(await isThere(200)).toBe(true);
  expect(added()).toHaveLength(1);
});

test('many fonts leave connections free, and those that were needed last come first', async () => {
  for (const family of ['Abel', 'Lato', 'Lora', 'Teko']) textStyleForFamily(family);
  expect([...pending.keys()]).toEqual(['Abel', 'Lato']);
  await answer(200);
  expect([...pending.keys()]).toEqual(['Teko', 'Lora']);
});

test.each([
  ['', 1456, 'everything'],
  ['dm sans', 1, ''],
  ['DMSans', 1, 'also in one word'],
  ['SANS', 207, 'in any case'],
  [' ', 864, 'names of several words'],
  ['  ', 0, 'nothing is trimmed'],
])('a search for %j finds %i families: %s', (text, count) => expect(searchFonts(text)).toHaveLength(count));
