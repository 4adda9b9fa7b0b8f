import { runInAction } from 'mobx';
import { primarySwatches } from '../../../catalogues/colors/swatches';
import type { Color } from '../../../model/color';
import { type IconStyle, iconStyle, type MenuGroup, type MenuItem } from '../../../model/menuItem';
import { shuffleList } from '../../../model/shuffleList';
import { isLight } from '../../../toolkit/theme/color';

export type Groups = readonly MenuGroup[];

export const itemsOf = (groups: Groups): MenuItem[] => groups.flatMap(({ menuItems }) => menuItems);

/** The style of a menu's first icon, which rows for all icons show. It is missing if the first group has no items. */
export const firstStyle = ([first]: Groups): IconStyle | null | undefined => first?.menuItems[0]?.iconStyle;

export type Look = Partial<Pick<IconStyle, keyof typeof iconStyle.fields>>;

export const styleIcons = (groups: Groups, lookOf: (index: number, icon: IconStyle) => Look) =>
  runInAction(() => {
    for (const [index, item] of itemsOf(groups).entries()) {
      item.iconStyle ??= iconStyle.make();
      Object.assign(item.iconStyle, lookOf(index, item.iconStyle));
    }
  });

/** Material Design's main colours without blue grey, on which an icon would look disabled. */
const cardColors = primarySwatches.filter(({ name }) => name !== 'Blue grey').map(({ shades }) => shades.get(500)!);

/** `style` names a colour of the theme, which would override the colours given here. */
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

/** Puts all icons of a menu on cards of one random colour, and returns this colour. */
export function colorIconsAlike(groups: Groups): Color {
  const [color] = shuffledColors();
  styleIcons(groups, () => onCard(color!));
  return color!;
}

/** Puts each icon on a card of another random colour. Icons beyond the number of colours share the last one. */
export function colorIconsEach(groups: Groups) {
  const colors = shuffledColors();
  styleIcons(groups, (index) => onCard(colors[Math.min(index, colors.length - 1)]!));
}
