import { expect, test } from 'vitest';
import { placeTooltip } from './placeTooltip';

const room = { left: 100, top: 0, width: 400, height: 800 };
const tooltip = { left: 0, top: 0, width: 100, height: 24 };
const button = (left: number, top: number) => ({ left: 100 + left, top, width: 48, height: 48 });

test.each([
  ['below its button', 'bottom', button(176, 100), { left: 150, top: 156 }],
  ['above a button at the lower edge', 'bottom', button(176, 740), { left: 150, top: 708 }],
  ['whole, at the end of the room', 'bottom', button(348, 4), { left: 292, top: 60 }],
  ['beside a button of a rail', 'end', button(16, 100), { left: 72, top: 112 }],
  ['before one of a rail at the far edge', 'end', button(336, 4), { left: 228, top: 16 }],
] as const)('a tooltip lies %s', (_where, placement, control, place) => {
  expect(placeTooltip(control, tooltip, room, placement)).toEqual(place);
});
