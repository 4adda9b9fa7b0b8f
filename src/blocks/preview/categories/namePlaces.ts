import type { Block, BlockType } from '../../../model/block';

/**
 * Where a category's name stands: below the card (`below`, `smallBelow`), on the card under the picture (`card`,
 * `smallCard`), or on the picture (`picture` for its middle, `corner`). Null hides the name.
 */
export type NamePlace = 'below' | 'smallBelow' | 'card' | 'smallCard' | 'picture' | 'corner' | null;

/** `STYLE1` also applies to blocks without a style, and to styles that the layout doesn't have. */
type Styles = { STYLE1: NamePlace; [style: string]: NamePlace };

const grid: Styles = { STYLE1: null, STYLE2: 'below', STYLE3: 'picture', STYLE4: 'card' };
const sidewaysGrid: Styles = { STYLE1: 'smallCard', STYLE2: null, STYLE3: 'picture', STYLE4: null };
const scroll: Styles = { STYLE1: 'smallBelow', STYLE2: null, STYLE3: 'picture', STYLE4: 'card' };
const slider: Styles = { STYLE1: null, STYLE2: 'picture', STYLE3: 'corner' };

const styles: { [Type in BlockType]?: Styles } = {
  categoryGrid: grid,
  categoryScroll: scroll,
  categorySlider: slider,
  brandGrid: grid,
  brandScroll: scroll,
  brandSlider: slider,
};

export function namePlaceOf({ blockType, horizontal, style }: Block): NamePlace {
  const layout = styles[blockType!];
  const places = layout === grid && horizontal ? sidewaysGrid : layout;
  if (!places) return null;
  return style !== null && Object.hasOwn(places, style) ? places[style]! : places.STYLE1;
}

/**
 * Whether the block's text style applies to a name in this place. The small names on cards always have the theme's
 * style.
 */
export const isNameStyled = (place: NamePlace) => place !== null && place !== 'smallCard';
