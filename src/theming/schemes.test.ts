/*
 * Guards the scheme positions that stored settings depend on, the choice between defined and
 * computed dark colours, and the values of the built-in Material 3 schemes. The last are compared
 * with palettes generated on the spot from a seed colour.
 */
import { expect, test } from 'vitest';
import { builtInSchemeData } from './builtInSchemes';
import { builtInSchemes } from './enumerations';
import { tonalPalettesFromKeys } from './palettes';
import { builtInSchemeAt, schemeDataAt, schemeList, selectedSchemeData } from './schemes';
import { defaultThemeSettings } from './settings';
import { chromaOfPreset } from './tonePresets';

/**
 * Shared by the tests and never changed: each case spreads it into a copy with its own changes.
 */
const settings = defaultThemeSettings();

test('the list holds the examples, the built-in schemes in their stored order, and the custom scheme', () => {
  expect(schemeList).toHaveLength(56);
  // The picked positions are the edges: the last example, the first and last built-in schemes, and
  // the custom one.
  expect([2, 3, 40, 54, 55].map(builtInSchemeAt)).toEqual([null, 'material', 'materialBaseline', 'deepOrangeM3', null]);
  expect(selectedSchemeData(settings).light.primary).toBe(0xff6750a4);
  expect(new Set(schemeList.map(({ name }) => name)).size).toBe(56);
  // Compares the order as well as the names, because names are looked up by position.
  expect([...Object.keys(builtInSchemeData), 'custom']).toEqual(builtInSchemes);
});

test.each([
  [0, {}, 0xffb1cff5, 'its own dark colours'],
  [0, { useToDarkMethod: true }, 0xffa9c7ee, 'computed, the container in the place of the main colour'],
  [
    0,
    { useToDarkMethod: true, darkMethodLevel: 0, toDarkSwapPrimaryAndContainer: false },
    0xff00296b,
    'as in the light',
  ],
  [0, { useToDarkMethod: true, darkMethodLevel: 100 }, 0xffffffff, 'white'],
  [55, {}, 0xff9fc9ff, 'the own colours of the custom scheme'],
  [55, { useToDarkMethod: true, darkMethodLevel: 0 }, 0xffd0e4ff, 'computed from the custom light colours'],
  [55, { useToDarkMethod: true, useKeyColors: true }, 0xff9fc9ff, 'key colours keep the custom dark colours'],
])('scheme %i with %o: %s', (index, changes, primary, _why) => {
  // Splits a colour into red, green and blue, so that each may be off by 1 through rounding.
  // Compared as whole numbers, a difference of 1 in red would count as 65536. Alpha is not
  // compared.
  const channels = (color: number) => [16, 8, 0].map((shift) => (color >>> shift) & 0xff);
  const dark = channels(schemeDataAt(index, { ...settings, ...changes }).dark.primary);
  channels(primary).forEach((channel, place) => {
    expect(Math.abs(dark[place]! - channel)).toBeLessThanOrEqual(1);
  });
});

test.each([
  ['redM3', 0xfff44336],
  ['pinkM3', 0xffe91e63],
  ['purpleM3', 0xff9c27b0],
  ['indigoM3', 0xff3f51b5],
  ['blueM3', 0xff2196f3],
  ['cyanM3', 0xff00bcd4],
  ['tealM3', 0xff009688],
  ['greenM3', 0xff4caf50],
  ['limeM3', 0xffcddc39],
  ['yellowM3', 0xffffeb3b],
  ['orangeM3', 0xffff9800],
  ['deepOrangeM3', 0xffff5722],
] as const)('%s is what Material 3 makes of the colour that it names', (name, seed) => {
  // The seed is the only key, so the secondary and tertiary palettes derive from it as well. Light
  // and dark schemes then read different tones of the same palettes, such as 40 and 80 for
  // primary.
  const { primary, secondary, tertiary } = tonalPalettesFromKeys({ primary: seed }, chromaOfPreset(1));
  const { light, dark } = builtInSchemeData[name];
  expect(light).toMatchObject({ primary: primary(40), secondaryContainer: secondary(90), tertiary: tertiary(40) });
  expect(dark).toMatchObject({ primary: primary(80), secondaryContainer: secondary(30), tertiary: tertiary(80) });
});
