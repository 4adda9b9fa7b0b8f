import { action, makeObservable, observable, observableRef } from 'mobx';
import { type Shades, shadesOf } from '../../catalogues/colors/swatches';
import type { Color } from '../../model/color';
import { opacityOf, withOpacity } from '../../toolkit/theme/color';

export const opaque = (color: Color): Color => withOpacity(color, 1);

/** The colour that is being picked. The list of its shades stays the same while the owner picks one of them. */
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

  // Picking a shade makes a transparent colour opaque, since the owner wouldn't see it otherwise.
  readonly pickShade = (shade: Color) => this.change(withOpacity(shade, opacityOf(this.color) || 1));

  readonly pick = action((main: Color) => {
    this.shades = shadesOf(opaque(main));
    this.pickShade(main);
  });

  /** Takes over the colour's own opacity, unless the picker allows only opaque colours. */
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
