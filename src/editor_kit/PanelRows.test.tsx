// @vitest-environment happy-dom
import { act } from 'react';
import { expect, test, vi } from 'vitest';
import { type AppSettings, appSettings } from '../model/appSettings';
import { type Block, block } from '../model/block';
import { type CarouselSettings, carouselSettings } from '../model/carouselSettings';
import { iconStyle, type MenuItem, menuItem } from '../model/menuItem';
import { type AppPage, appPage } from '../model/pages';
import type { ThemeSettingsStore } from '../theme_store/ThemeSettingsStore';
import type { Panel } from './Panel';
import { PanelRows } from './PanelRows';
import { control, isThere, show, tap, type } from './testScreen';

const sizes: Panel<Block> = [
  { control: 'text', field: 'title', label: 'Title' },
  { control: 'slider', field: 'childHeight', label: 'Height', min: 10, max: 300, step: 0.1 },
  { control: 'slider', field: 'crossAxisCount', label: 'Columns', min: 1, max: 10, isWhole: true },
  { control: 'number', field: 'elevation', label: 'Elevation', min: 0, max: 80, step: 0.1 },
  { control: 'switch', field: 'status', label: 'Status' },
  { control: 'slider', field: 'childWidth', label: 'Width', min: 0, max: 10, when: ({ horizontal }) => horizontal },
  {
    control: 'group',
    field: 'blockMargin',
    rows: [{ control: 'number', field: 'left', label: 'Left', min: 0, max: 9 }],
  },
];
const layout: Panel<CarouselSettings> = [
  { control: 'radios', field: 'swiperLayout', label: 'Layout', options: ['STACK', 'TINDER', 'DEFAULT'] },
  { control: 'radios', field: 'pagination', label: 'Marks', options: [{ label: 'STYLE 01', value: 'STYLE1' }] },
];

const box = (label: string) => control(label, '[type=text]');
const slider = (label: string) => control(label, '[type=range]');
const typeSlowly = async (label: string, text: string) => {
  for (let length = 0; length <= text.length; length++) await type(label, text.slice(0, length));
};
const leave = (label: string) => act(async () => box(label).blur());

test.each([
  ['14', 'two digits, one after the other', 14, '14.0'],
  ['100', 'three', 100, '100.0'],
  ['14.26', 'kept as exactly as it was typed', 14.26, '14.3'],
  ['14,5', 'the comma of many phones', 14.5, '14.5'],
  ['١٤٫٥', 'Arabic digits', 14.5, '14.5'],
  ['१４．５', 'Hindi and full-width ones', 14.5, '14.5'],
])('a height is typed as "%s": %s', async (typed, _why, stored, tidied) => {
  const record = block.make({ childHeight: 200 });
  await show(<PanelRows panel={sizes} record={record} />);
  await typeSlowly('Height', typed);
  expect([record.childHeight, box('Height').value]).toEqual([stored, typed]);
  await leave('Height');
  expect(box('Height').value).toBe(tidied);
});

test.each([
  ['Height', '1', 'below the range', '10 to 300'],
  ['Height', '2000', 'above it, though 200 is within', '10 to 300'],
  ['Height', '300.04', 'above it, though it would be rounded', '10 to 300'],
  ['Height', '20x', 'a letter', '10 to 300'],
  ['Height', '12.5.3', 'no number', '10 to 300'],
  ['Height', '', 'nothing', '10 to 300'],
  ['Columns', '2.5', 'a fraction', 'a whole number from 1 to 10'],
  ['Elevation', '80.5', 'in the other kind of field', '0 to 80'],
])('%s can’t be "%s" (%s), says so, and stays as it was', async (label, typed, _why, range) => {
  const record = block.make({ childHeight: 150, crossAxisCount: 3, elevation: 2 });
  const before = block.write(record);
  await show(<PanelRows panel={sizes} record={record} />);
  const shown = box(label).value;
  await typeSlowly(label, typed);
  expect(block.write(record)).toEqual(before);
  expect([box(label).value, box(label).getAttribute('aria-invalid')]).toEqual([typed, 'true']);
  const error = document.getElementById(box(label).getAttribute('aria-describedby')!.split(' ')[0]!);
  expect(error!.textContent).toBe(`Invalid Value: enter ${range}`);
  await leave(label);
  expect([box(label).value, box(label).getAttribute('aria-invalid')]).toEqual([shown, null]);
});

test('Escape takes back the number that is being typed, and only the next one goes on to the page', async () => {
  const record = block.make({ childHeight: 200 });
  await show(<PanelRows panel={sizes} record={record} />);
  await typeSlowly('Height', '14');
  const reached = vi.fn();
  window.addEventListener('keydown', reached, { once: true });
  for (const count of [0, 1]) {
    await act(async () => box('Height').dispatchEvent(new KeyboardEvent('keydown', { key: 'Escape', bubbles: true })));
    expect([record.childHeight, box('Height').value]).toEqual([200, '200.0']);
    expect(reached).toHaveBeenCalledTimes(count);
  }
});

test('rows follow what changes elsewhere, even while one is being typed in', async () => {
  const record = block.make({ title: 'Shoes', status: null });
  const draw = await show(<PanelRows panel={sizes} record={record} />);
  expect(control('Status').checked).toBe(true);
  await type('Height', '1');
  await act(() => {
    Object.assign(record, { title: 'Hats', childHeight: 42, horizontal: true, status: false });
    record.blockMargin.left = 7;
  });
  expect([box('Title').value, box('Height').value, box('Left').value]).toEqual(['Hats', '42.0', '7.0']);
  expect(slider('Width').value).toBe('10');
  expect(control('Status').checked).toBe(false);

  await type('Height', '5');
  await draw(<PanelRows panel={sizes} record={block.make({ childHeight: 42 })} />);
  expect(box('Height').value).toBe('42.0');
});

test('what is stored and not offered is shown as well as it can be, and stays until it is changed', async () => {
  const sized = block.make({ childHeight: 2000, crossAxisCount: 0 });
  await show(<PanelRows panel={sizes} record={sized} />);
  expect([box('Height').value, box('Columns').value]).toEqual(['2000.0', '0']);
  expect([slider('Height').value, slider('Columns').value]).toEqual([slider('Height').max, '0']);
  expect([sized.childHeight, sized.crossAxisCount]).toEqual([2000, 0]);

  const carousel = carouselSettings.make({ swiperLayout: 'CUSTOM', pagination: 'STYLE9' });
  await show(<PanelRows panel={layout} record={carousel} />);
  expect(document.querySelectorAll('input[type=radio]:checked')).toHaveLength(0);
  await tap('STACK');
  expect([carousel.swiperLayout, carousel.pagination]).toEqual(['STACK', 'STYLE9']);
});

test('a record that is missing is there with its first change, and begins anew after it was taken away', async () => {
  const item = menuItem.make({ title: 'Tea' });
  const style: Panel<MenuItem> = [
    {
      control: 'page',
      label: 'Style',
      field: 'iconStyle',
      type: iconStyle,
      rows: [{ control: 'slider', field: 'elevation', label: 'Elevation', min: 0, max: 6 }],
      unset: { to: null, label: 'Remove' },
    },
  ];
  await show(<PanelRows panel={style} record={item} />);
  for (const name of ['Style', 'Back']) await tap(name);
  expect(item.iconStyle).toBeNull();
  await tap('Style');
  for (const typed of ['4', '4.', '4.5']) await type('Elevation', typed);
  expect(item.iconStyle).toMatchObject({ elevation: 4.5 });
  for (const name of ['Back', 'Remove Style']) await tap(name);
  expect(item.iconStyle).toBeNull();
  await tap('Style');
  expect(box('Elevation').value).toBe('0.0');
  for (const name of ['Back', 'Undo']) await tap(name);
  expect(item.iconStyle).toMatchObject({ elevation: 4.5 });
});

test('what is there or not, as a button is, is added on its page, and its rows come with it', async () => {
  const page = appPage.make();
  const button: Panel<AppPage> = [
    {
      control: 'page',
      label: 'Button',
      field: 'floatingAction',
      type: menuItem,
      rows: [{ control: 'text', field: 'title', label: 'Title' }],
      add: 'Add',
    },
  ];
  await show(<PanelRows panel={button} record={page} />);
  await tap('Button');
  expect([page.floatingAction, isThere('Title')]).toEqual([null, false]);
  await tap('Add');
  await type('Title', 'Call');
  expect(page.floatingAction).toMatchObject({ title: 'Call' });
});

test('short texts stand in one field as they are typed, and are stored without what lies between them', async () => {
  const settings = appSettings.make({ labels: ['New', 'Hot'], catalogueMode: false, buyNowButton: true });
  const rows: Panel<AppSettings> = [
    { control: 'texts', field: 'labels', label: 'Tags' },
    {
      control: 'switch',
      field: 'catalogueMode',
      label: 'Catalogue',
      afterChange: (it) => {
        if (it.catalogueMode) it.buyNowButton = false;
      },
    },
    { control: 'switch', field: 'themeMode', label: 'By night', on: 'dark', off: 'system' },
  ];
  await show(<PanelRows panel={rows} record={settings} />);
  expect(box('Tags').value).toBe('New, Hot');
  await type('Tags', 'New,');
  expect([box('Tags').value, settings.labels.slice()]).toEqual(['New,', ['New']]);
  await type('Tags', '');
  expect(settings.labels).toHaveLength(0);
  for (const name of ['Catalogue', 'By night']) await tap(name);
  expect(settings).toMatchObject({ catalogueMode: true, buyNowButton: false, themeMode: 'dark' });
});

// None of these rows may compile, because their control can't edit the field that they name.
void ([
  // @ts-expect-error: a slider can't edit a text
  { control: 'slider', field: 'title', label: 'Title', min: 0, max: 1 },
  // @ts-expect-error: a slider can't edit a colour
  { control: 'slider', field: 'titleColor', label: 'Title Color', min: 0, max: 1 },
  // @ts-expect-error: "carpet" is no type of block
  { control: 'choice', field: 'blockType', label: 'Type', options: ['carpet'] },
  // @ts-expect-error: a picture can't be stored as a number
  { control: 'picture', field: 'childHeight', label: 'Picture' },
  // @ts-expect-error: a title is always a text, never null
  { control: 'longText', field: 'title', label: 'Title', unset: { to: null } },
  // @ts-expect-error: the style may be null, and the row has no `type` that creates one
  { control: 'group', field: 'titleStyle', rows: [] },
  // @ts-expect-error: a margin is no list
  { control: 'list', field: 'blockMargin', label: 'Margin', kind: { titleOf: () => '', make: () => block.make() } },
] satisfies Panel<Block>);

// The same kinds of rows edit the settings of a theme.
void ([
  { control: 'color', field: 'primaryLight', label: 'Primary' },
  // @ts-expect-error: a slider can't edit a colour
  { control: 'slider', field: 'primaryLight', label: 'Primary', min: 0, max: 1 },
] satisfies Panel<ThemeSettingsStore>);
