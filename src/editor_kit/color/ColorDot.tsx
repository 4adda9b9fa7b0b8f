import type { Color } from '../../model/color';
import { cssColor } from '../../toolkit/theme/color';
import './ColorDot.css';

/** A colour as a round sample; where it is translucent, a chequered ground shows through. */
export const ColorDot = ({ color }: { color: Color }) => (
  <span aria-hidden="true" className="color-dot" style={{ color: cssColor(color) }} />
);
