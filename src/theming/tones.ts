import { Hct } from '@material/material-color-utilities';
import type { Argb } from '../toolkit/theme/color';

const MAX_REMEMBERED = 5000;
const remembered = new Map<string, Argb>();

/**
 * The closest colour that a screen can show for a hue (degrees), chroma and tone (0 black, 100 white). Results are
 * cached, because computing them is the slowest part of building a theme.
 */
export function toneColor(hue: number, chroma: number, tone: number): Argb {
  const key = `${hue}/${chroma}/${tone}`;
  let color = remembered.get(key);
  if (color === undefined) {
    if (remembered.size >= MAX_REMEMBERED) remembered.clear();
    color = Hct.from(hue, chroma, tone).toInt() >>> 0;
    remembered.set(key, color);
  }
  return color;
}

export function hueChromaTone(color: Argb): { hue: number; chroma: number; tone: number } {
  const { hue, chroma, tone } = Hct.fromInt(color);
  return { hue, chroma, tone };
}
