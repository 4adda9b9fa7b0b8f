import { useState } from 'react';
import { shadesOf } from '../../catalogues/colors/swatches';
import type { Color } from '../../model/color';
import { opacityOf, withOpacity } from '../../toolkit/theme/color';

export const opaque = (color: Color): Color => withOpacity(color, 1);

/** The colour in a picker and the shades around it, which stay in place while one of them is picked. */
export function usePickedColor(first: Color, onChange: (color: Color) => void) {
  const [color, setColor] = useState(first);
  const [shades, setShades] = useState(() => shadesOf(opaque(first)));
  const change = (next: Color) => {
    setColor(next);
    onChange(next);
  };
  // Whoever picks a colour wants to see it, so a clear one becomes opaque.
  const pickShade = (shade: Color) => change(withOpacity(shade, opacityOf(color) || 1));
  return {
    color,
    shades,
    pickShade,
    pick(main: Color) {
      setShades(shadesOf(opaque(main)));
      pickShade(main);
    },
    /** With its own opacity. */
    enter(given: Color) {
      setShades(shadesOf(opaque(given)));
      change(given);
    },
    setOpacity: (opacity: number) => change(withOpacity(color, opacity)),
  };
}
export type PickedColor = ReturnType<typeof usePickedColor>;
