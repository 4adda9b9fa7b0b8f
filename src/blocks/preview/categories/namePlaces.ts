import type { Block, BlockType } from '../../../model/block';

/**
 * Where the name of a category stands: below its card, also in one small line; on the card, below the picture, also in
 * small letters; or on the picture, in its middle or its corner. Null: only the picture is seen.
 */
export type NamePlace = 'below' | 'smallBelow' | 'card' | 'smallCard' | 'picture' | 'corner' | null;

/** The first style also stands for none, and for one that the layout doesn't have. */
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

/** The smallest letters are always the theme's. */
export const isNameStyled = (place: NamePlace) => place !== null && place !== 'smallCard';
