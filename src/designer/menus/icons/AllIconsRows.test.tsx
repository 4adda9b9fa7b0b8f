// @vitest-environment happy-dom
import { expect, test } from 'vitest';
import { show, tap } from '../../../editor_kit/testScreen';
import { iconStyle, type MenuItem, menuGroup, menuItem } from '../../../model/menuItem';
import { AllIconsRows } from './AllIconsRows';

const [red, blue, green] = [0xfff44336, 0xff2196f3, 0xff4caf50];

const lookOf = ({ iconStyle }: MenuItem) => iconStyle && [iconStyle.color, iconStyle.style];

test.each([
  [
    'a picked colour is seen on every icon',
    'OK',
    [
      [green, null],
      [green, null],
      [green, null],
    ],
  ],
  ['after "Cancel" each has its own look again', 'Cancel', [[red, null], [blue, 'primary'], null]],
])('%s', async (_what, end, looks) => {
  const items = [
    menuItem.make({ iconStyle: iconStyle.make({ color: red }) }),
    menuItem.make({ iconStyle: iconStyle.make({ color: blue, style: 'primary' }) }),
    menuItem.make(),
  ];
  const groups = [menuGroup.make({ menuItems: items.slice(0, 1) }), menuGroup.make({ menuItems: items.slice(1) })];
  await show(<AllIconsRows groups={groups} />);
  for (const name of ['Icon Color', 'Blue', 'Green', end]) await tap(name);
  expect(items.map(lookOf)).toEqual(looks);
});
