import { expect, test } from 'vitest';
import { placeMenu } from './placeMenu';

const room = { left: 0, top: 0, width: 400, height: 800 };
const tile = (top: number) => ({ left: 16, top, width: 368, height: 56 });
const button = (left: number, top: number) => ({ left, top, width: 48, height: 48 });
const menu = (entries: number) => ({ left: 0, top: 0, width: 200, height: entries * 48 });

test.each([
  ['below its button', button(16, 100), menu(3), undefined, { left: 16, top: 148, scrolled: 0 }],
  ['above a button at the lower edge', button(16, 740), menu(3), undefined, { left: 16, top: 596, scrolled: 0 }],
  ['ending with a button at the far edge', button(344, 4), menu(3), undefined, { left: 192, top: 52, scrolled: 0 }],
  ['its current entry on the tile', tile(400), menu(5), 72, { left: 16, top: 356, scrolled: 0 }],
  ['inside, though the entry is then off the tile', tile(0), menu(5), 216, { left: 16, top: 8, scrolled: 0 }],
  [
    '56 entries fill the height, scrolled to the current',
    tile(372),
    menu(56),
    1344,
    { left: 16, top: 8, scrolled: 952 },
  ],
  ['and the current one is seen whole', tile(0), menu(56), 1344, { left: 16, top: 8, scrolled: 1312 }],
  ['and no further than to the last', tile(0), menu(56), 2664, { left: 16, top: 8, scrolled: 1904 }],
])('a menu lies %s', (_why, opener, size, current, place) => {
  expect(placeMenu(opener, size, room, current)).toEqual(place);
});
