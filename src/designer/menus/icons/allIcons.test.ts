import { expect, test } from 'vitest';
import { iconStyle, menuGroup, menuItem } from '../../../model/menuItem';
import { changeWithUndo } from '../../../model/undo';
import { colorIconsAlike, colorIconsEach, itemsOf, styleIcons } from './allIcons';

const [white, black] = [0xffffffff, 0xff000000];

const menuOf = (...styles: (Parameters<typeof iconStyle.make>[0] | null)[]) => [
  menuGroup.make({ menuItems: styles.map((style) => menuItem.make({ iconStyle: style && iconStyle.make(style) })) }),
];
const looksIn = (groups: ReturnType<typeof menuOf>) =>
  itemsOf(groups).map(({ iconStyle }) => iconStyle && [iconStyle.color, iconStyle.backgroundColor, iconStyle.style]);

test('icons that were styled together go on by themselves', () => {
  const menu = menuOf({}, null, null);
  styleIcons(menu, () => ({ borderRadius: 4 }));
  itemsOf(menu)[1]!.iconStyle!.borderRadius = 10;
  expect(itemsOf(menu).map(({ iconStyle }) => iconStyle!.borderRadius)).toEqual([4, 10, 4]);
});

test('"Undo" takes back the colours of all icons, and nothing that was changed since', () => {
  const menu = menuOf({ color: white }, { color: white }, null);
  const undo = changeWithUndo(() => styleIcons(menu, () => ({ color: black, style: 'primary' })));
  itemsOf(menu)[1]!.iconStyle!.color = 0xff123456;
  itemsOf(menu)[2]!.iconStyle!.borderRadius = 10;
  undo();
  const styles = itemsOf(menu).map(({ iconStyle }) => [iconStyle!.color, iconStyle!.style, iconStyle!.borderRadius]);
  expect(styles).toEqual([
    [white, null, 0],
    [0xff123456, null, 0],
    [white, null, 10],
  ]);

  const bare = menuOf(null);
  changeWithUndo(() => styleIcons(bare, () => ({ color: black })))();
  expect(looksIn(bare)).toEqual([null]);
});

test('a colour for all is seen on each, also where the theme gave the colours', () => {
  const menu = menuOf({ style: 'primary' }, {});
  const card = colorIconsAlike(menu);
  const [look, other] = looksIn(menu);
  expect(look).toEqual([expect.toBeOneOf([white, black]), card, null]);
  expect(other).toEqual(look);
});

test('seventeen icons have a colour each, and all further ones that of the last', () => {
  const menu = menuOf(...Array.from({ length: 20 }, () => ({ style: 'primary' })));
  colorIconsEach(menu);
  const looks = looksIn(menu) as [number, number, string | null][];
  const cards = looks.map(([, card]) => card);
  expect(new Set(cards).size).toBe(17);
  expect(cards.slice(17)).toEqual([cards[16], cards[16], cards[16]]);
  expect(looks.every(([, , role]) => role === null)).toBe(true);
  // Icons are black on light cards and white on dark ones.
  const inkOn = new Map(looks.map(([ink, card]) => [card, ink]));
  expect([0xffffeb3b, 0xff03a9f4, 0xffff9800].map((card) => inkOn.get(card))).toEqual([black, black, black]);
  expect([0xff4caf50, 0xffff5722, 0xff009688].map((card) => inkOn.get(card))).toEqual([white, white, white]);
});
