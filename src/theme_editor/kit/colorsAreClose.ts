import type { Argb } from '../../toolkit/theme/color';
import type { Brightness } from '../../toolkit/theme/Theme';

/** Whether a surface needs an outline, because its colour is too close to the one behind it. */
export function colorsAreClose(one: Argb, other: Argb, brightness: Brightness): boolean {
  const difference = (shift: number) => ((one >>> shift) & 0xff) - ((other >>> shift) & 0xff);
  return difference(16) ** 2 + difference(8) ** 2 + difference(0) ** 2 < (brightness === 'light' ? 62 : 100);
}
