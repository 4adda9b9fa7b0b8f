import { action, makeObservable, observable, observableRef } from 'mobx';
import { type Shades, shadesOf } from '../../catalogues/colors/swatches';
import type { Color } from '../../model/color';
import { opacityOf, withOpacity } from '../../toolkit/theme/color';

export const opaque = (color: Color): Color => withOpacity(color, 1);

/** The colour in a picker and the shades around it, which stay in place while one of them is picked. */
export class PickedColor {
  color: Color;
  shades: Shades;

  constructor(
    first: Color,
    private readonly onChange: (color: Color) => void,
    private readonly isOpaque = false,
  ) {
    this.color = first;
    this.shades = shadesOf(opaque(first));
    makeObservable(this, { color: observable, shades: observableRef });
  }

  readonly isAmongShades = (color: Color): boolean => [...this.shades.values()].includes(color);

  // Whoever picks a colour wants to see it, so a clear one becomes opaque.
  readonly pickShade = (shade: Color) => this.change(withOpacity(shade, opacityOf(this.color) || 1));

  readonly pick = action((main: Color) => {
    this.shades = shadesOf(opaque(main));
    this.pickShade(main);
  });

  /** With its own opacity, where it may have one. */
  readonly enter = action((given: Color) => {
    this.shades = shadesOf(opaque(given));
    this.change(this.isOpaque ? opaque(given) : given);
  });

  readonly setOpacity = (opacity: number) => this.change(withOpacity(this.color, opacity));

  private readonly change = action((next: Color) => {
    this.color = next;
    this.onChange(next);
  });
}
