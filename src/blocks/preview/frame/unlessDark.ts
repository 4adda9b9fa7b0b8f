import type { Color } from '../../../model/color';
import { cssColor } from '../../../toolkit/theme/color';

/** A block's colours are chosen for light themes. In a dark one the other CSS colour stands in. */
export const unlessDark = (color: Color, inDark = 'transparent') => `light-dark(${cssColor(color)}, ${inDark})`;
