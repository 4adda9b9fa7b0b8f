import { type Argb, blendOver, isLight } from '../toolkit/theme/color';

/** Whether an error colour counts as light. Its measured brightness could give the wrong label colour. */
const judged = new Map<Argb, boolean>([
  [0xffcf6679, true],
  [0xff9b374d, true],
  [0xffb00020, false],
  [0xff790000, false],
]);

/** Black or white, for a label on a colour. `below` is the colour behind a translucent one. */
export function labelColorOn(color: Argb, below = 0xffffffff): Argb {
  const seen = blendOver(color, below);
  return (judged.get(seen) ?? isLight(seen)) ? 0xff000000 : 0xffffffff;
}
