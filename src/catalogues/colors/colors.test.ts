import { when } from 'mobx';
import { expect, test } from 'vitest';
import { colorNameOf } from './colorNames';
import { materialNameOf, shadesOf } from './swatches';

test.each([
  [0xff2196f3, 'Blue [500]', 'Dodger Blue'],
  [0xffd500f9, 'Purple accent [400]', 'Magenta / Fuchsia'],
  [0xff303030, 'Grey [850]', 'Mine Shaft'],
  [0xff0056a7, '', 'Endeavour'],
  [0xff0056a8, '', 'Endeavour'],
  [0xffffffff, '', 'White'],
])('%i is called "%s" and "%s"', async (color, material, name) => {
  await when(() => colorNameOf(color) !== '');
  expect([materialNameOf(color), colorNameOf(color)]).toEqual([material, name]);
});

test('a colour stands among its shades, whether Material Design has it or not', () => {
  expect(shadesOf(0xff1976d2).get(500)).toBe(0xff2196f3);
  expect([...shadesOf(0xffff4081).keys()]).toEqual([100, 200, 400, 700]);
  const own = shadesOf(0xff0056a7);
  expect([own.size, own.get(50), own.get(500), own.get(900)]).toEqual([10, 0xff73a2cf, 0xff0056a7, 0xff003464]);
});
