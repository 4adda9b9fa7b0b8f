// @vitest-environment happy-dom
// @vitest-environment-options { "settings": { "handleDisabledFileLoadingAsSuccess": true } }
import { afterEach, expect, test, vi } from 'vitest';
import { searchFonts } from './fontFamilies';
import { textStyleForFamily } from './textStyleForFamily';

const requested = () => [...document.head.querySelectorAll('link')].map((link) => link.getAttribute('href'));

afterEach(() => document.head.replaceChildren());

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

test('a font is fetched once, and again some time after it could not be had', () => {
  vi.useFakeTimers();
  textStyleForFamily('Open Sans');
  textStyleForFamily('Open Sans');
  textStyleForFamily('Roboto');
  expect(requested()).toEqual(['/fonts/Open%20Sans']);

  document.head.querySelector('link')?.dispatchEvent(new Event('error'));
  textStyleForFamily('Open Sans');
  expect(requested()).toEqual([]);
  vi.runAllTimers();
  textStyleForFamily('Open Sans');
  expect(requested()).toEqual(['/fonts/Open%20Sans']);
  vi.useRealTimers();
});

test.each([
  ['', 1456, 'everything'],
  ['dm sans', 1, ''],
  ['DMSans', 1, 'also in one word'],
  ['SANS', 207, 'in any case'],
  [' ', 864, 'names of several words'],
  ['  ', 0, 'nothing is trimmed'],
])('a search for %j finds %i families: %s', (text, count) => expect(searchFonts(text)).toHaveLength(count));
