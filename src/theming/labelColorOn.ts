import { type Argb, blendOver, isLight } from '../toolkit/theme/color';

/** Error colours are judged by how they are used, not by their light. */
const judged = new Map<Argb, boolean>([
  [0xffcf6679, true],
  [0xff9b374d, true],
  [0xffb00020, false],
  [0xff790000, false],
]);

/** Black or white, for a label on a colour; one that is translucent lets the colour below it through. */
export function labelColorOn(color: Argb, below = 0xffffffff): Argb {
  const seen = blendOver(color, below);
  return (judged.get(seen) ?? isLight(seen)) ? 0xff000000 : 0xffffffff;
}
