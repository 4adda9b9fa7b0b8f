// @vitest-environment happy-dom
import { expect, test } from 'vitest';
import { control, eventually, show, tap } from '../../../editor_kit/testScreen';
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

test('colours of the theme for all icons can be taken back, also after several tries', async () => {
  const items = [red, blue].map((color) => menuItem.make({ iconStyle: iconStyle.make({ color }) }));
  await show(<AllIconsRows groups={[menuGroup.make({ menuItems: items })]} />);
  for (const name of ['Primary', 'Error']) await tap(name);
  expect(items.map(({ iconStyle }) => iconStyle!.style)).toEqual(['error', 'error']);
  await eventually(() => {
    control('Undo').click();
    expect(items.map(lookOf)).toEqual([
      [red, null],
      [blue, null],
    ]);
  });
});
