// @vitest-environment happy-dom
import { act } from 'react';
import { expect, test } from 'vitest';
import { type Block, block } from '../model/block';
import { type CarouselSettings, carouselSettings } from '../model/carouselSettings';
import type { ThemeSettingsStore } from '../theme_store/ThemeSettingsStore';
import type { Panel } from './Panel';
import { PanelRows } from './PanelRows';
import { control, show, tap, type } from './testScreen';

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
  { control: 'radios', field: 'pagination', label: 'Marks', options: [{ key: 'STYLE 01', value: 'STYLE1' }] },
];

const box = (label: string) => control(label, '[type=text]');
const slider = (label: string) => control(label, '[type=range]');
const leave = (label: string) => act(async () => box(label).blur());

test.each([
  ['Height', '1', 'below the range until the next digit comes', 200, '200.0'],
  ['Height', '14', 'two digits, one after the other', 14, '14.0'],
  ['Height', '100', 'three', 100, '100.0'],
  ['Height', '14.26', 'kept as exactly as it was typed', 14.26, '14.3'],
  ['Height', '14,5', 'the comma of many phones', 14.5, '14.5'],
  ['Height', '300.04', 'the typed number counts, not the rounded one', 300, '300.0'],
  ['Height', '1.2.3', 'no number', 200, '200.0'],
  ['Height', '', 'nothing', 200, '200.0'],
])('%s, typed as "%s": %s', async (label, typed, _why, stored, tidied) => {
  const record = block.make({ childHeight: 200 });
  await show(<PanelRows panel={sizes} record={record} />);
  for (let length = 0; length <= typed.length; length++) await type(label, typed.slice(0, length));
  expect(record.childHeight).toBe(stored);
  expect(box(label).value).toBe(typed);
  await leave(label);
  expect(box(label).value).toBe(tidied);
});

test('a wrong number is told of while it stands there, and changes nothing', async () => {
  const record = block.make({ elevation: 2 });
  await show(<PanelRows panel={sizes} record={record} />);
  await type('Elevation', '80.5');
  expect(document.body.textContent).toContain('Invalid Value');
  await type('Elevation', '80');
  expect(document.body.textContent).not.toContain('Invalid Value');
  expect(record.elevation).toBe(80);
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

// Rows that would write what their field can't hold don't compile.
void ([
  // @ts-expect-error: a text
  { control: 'slider', field: 'title', label: 'Title', min: 0, max: 1 },
  // @ts-expect-error: a colour
  { control: 'slider', field: 'titleColor', label: 'Title Color', min: 0, max: 1 },
  // @ts-expect-error: no member
  { control: 'choice', field: 'blockType', label: 'Type', options: ['carpet'] },
] satisfies Panel<Block>);

// The settings of a theme are edited with the same rows.
void ([
  { control: 'color', field: 'primaryLight', label: 'Primary' },
  // @ts-expect-error: a colour
  { control: 'slider', field: 'primaryLight', label: 'Primary', min: 0, max: 1 },
] satisfies Panel<ThemeSettingsStore>);
