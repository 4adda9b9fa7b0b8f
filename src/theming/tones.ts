import { Hct } from '@material/material-color-utilities';
import type { Argb } from '../toolkit/theme/color';

const MAX_REMEMBERED = 5000;
const remembered = new Map<string, Argb>();

/**
 * The colour of a hue (degrees), chroma and tone (0 black, 100 white), as closely as a screen can show it. Finding it
 * is the costly part of building a theme, and a theme that changes keeps most of its colours.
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
