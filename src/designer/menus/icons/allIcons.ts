import { runInAction } from 'mobx';
import { primarySwatches } from '../../../catalogues/colors/swatches';
import type { Color } from '../../../model/color';
import { type IconStyle, iconStyle, type MenuGroup, type MenuItem } from '../../../model/menuItem';
import { shuffleList } from '../../../model/shuffleList';
import { isLight } from '../../../toolkit/theme/color';

export type Groups = readonly MenuGroup[];

export const itemsOf = (groups: Groups): MenuItem[] => groups.flatMap(({ menuItems }) => menuItems);

/** Stands for all icons of a menu where they are styled together. Without it there is nothing to begin with. */
export const firstStyle = ([first]: Groups): IconStyle | null | undefined => first?.menuItems[0]?.iconStyle;

type Look = Partial<Pick<IconStyle, keyof typeof iconStyle.fields>>;

/** Changes the icon of each item. */
export const styleIcons = (groups: Groups, lookOf: (index: number) => Look) =>
  runInAction(() => {
    for (const [index, item] of itemsOf(groups).entries()) {
      item.iconStyle ??= iconStyle.make();
      Object.assign(item.iconStyle, lookOf(index));
    }
  });

/** Gives what brings back how each icon looks now. */
export function rememberIcons(groups: Groups): () => void {
  const before = itemsOf(groups).map((item) => [item, item.iconStyle && iconStyle.copy(item.iconStyle)] as const);
  return () =>
    runInAction(() => {
      for (const [item, style] of before) item.iconStyle = style;
    });
}

/** The main colours of Material Design. Blue grey looks switched off. */
const cardColors = primarySwatches.filter(({ name }) => name !== 'Blue grey').map(({ shades }) => shades.get(500)!);

/** A colour of the theme would be seen in place of these. */
const onCard = (card: Color): Look => ({
  backgroundColor: card,
  color: isLight(card) ? 0xff000000 : 0xffffffff,
  style: null,
});

function shuffledColors(): Color[] {
  const colors = [...cardColors];
  shuffleList(colors);
  return colors;
}

/** Puts all icons on cards of one colour, and says which. */
export function colorIconsAlike(groups: Groups): Color {
  const [color] = shuffledColors();
  styleIcons(groups, () => onCard(color!));
  return color!;
}

/** Each icon gets a colour of its own, as long as there are any left. */
export function colorIconsEach(groups: Groups) {
  const colors = shuffledColors();
  styleIcons(groups, (index) => onCard(colors[Math.min(index, colors.length - 1)]!));
}
