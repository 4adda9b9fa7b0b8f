import { type Box, clampInside, MARGIN } from '../overlays/clampInside';

/** Pixels between a tooltip and its control. */
const GAP = 8;

/** Places the tooltip after the control, or before it where there is too little room after it. */
function beside(start: number, length: number, size: number, room: number) {
  const after = start + length + GAP;
  return clampInside(after + size + MARGIN <= room ? after : start - GAP - size, size, room);
}

const centred = (start: number, length: number, size: number, room: number) =>
  clampInside(start + (length - size) / 2, size, room);

export function placeTooltip(
  { left, top, width, height }: Box,
  tooltip: Box,
  room: Box,
  placement: 'bottom' | 'end',
): { left: number; top: number } {
  const [across, down] = placement === 'end' ? [beside, centred] : [centred, beside];
  return {
    left: across(left - room.left, width, tooltip.width, room.width),
    top: down(top - room.top, height, tooltip.height, room.height),
  };
}
