import { parseColor } from 'react-aria-components';
import { type Argb, cssColor } from '../../toolkit/theme/color';

/** Lowers a colour's lightness. CSS could do that, but browsers disagree on the numbers of `hsl(from …)`. */
export function darker(color: Argb, percent: number): Argb {
  if (percent === 0) return color;
  const hsl = parseColor(cssColor(color)).toFormat('hsl');
  const lightness = Math.min(100, Math.max(0, hsl.getChannelValue('lightness') - percent));
  return 0xff000000 + hsl.withChannelValue('lightness', lightness).toHexInt();
}
