import type { Color } from '../../model/color';
import { cssColor } from '../../toolkit/theme/color';
import './ColorDot.css';

/** A chequered background shows through translucent colours. */
export const ColorDot = ({ color }: { color: Color }) => (
  <span aria-hidden="true" className="color-dot" style={{ color: cssColor(color) }} />
);
