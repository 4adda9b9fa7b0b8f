import type { Color } from '../../../model/color';
import { cssColor } from '../../../toolkit/theme/color';

/** Owners choose a block's colours for the light theme. In the dark theme, the CSS colour `inDark` replaces them. */
export const lightOnlyColor = (color: Color, inDark = 'transparent') => `light-dark(${cssColor(color)}, ${inDark})`;
