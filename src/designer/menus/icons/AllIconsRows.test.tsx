// @vitest-environment happy-dom
import { expect, test } from 'vitest';
import { control, eventually, isThere, show, tap } from '../../../editor_kit/testScreen';
import { iconStyle, type MenuItem, menuGroup, menuItem } from '../../../model/menuItem';
import { Button } from '../../../toolkit/controls/Button';
import { Page } from '../../../toolkit/navigation/Page';
import { useViews } from '../../../toolkit/navigation/useViews';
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

const menu = [menuGroup.make({ menuItems: [menuItem.make({ iconStyle: iconStyle.make() })] })];
const menuPage = (
  <Page title="Menu">
    <AllIconsRows groups={menu} />
  </Page>
);

function MenuButton() {
  const { open } = useViews();
  return <Button onPress={() => open(menuPage)}>Menu</Button>;
}

test('"Undo" stays on the page of the menu whose icons have changed', async () => {
  await show(<MenuButton />);
  for (const name of ['Menu', 'Primary']) await tap(name);
  expect(isThere('Undo')).toBe(true);
  await tap('Back');
  await eventually(() => expect(isThere('Undo')).toBe(false));
});
