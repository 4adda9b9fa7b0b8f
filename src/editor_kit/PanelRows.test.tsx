// @vitest-environment happy-dom
import { act } from 'react';
import { createRoot } from 'react-dom/client';
import { beforeAll, beforeEach, expect, test, vi } from 'vitest';
import { type Block, block } from '../model/block';
import { type CarouselSettings, carouselSettings } from '../model/carouselSettings';
import type { Panel } from './Panel';
import { PanelRows } from './PanelRows';

beforeAll(() => vi.stubGlobal('IS_REACT_ACT_ENVIRONMENT', true));
beforeEach(() => document.body.replaceChildren());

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

const show = async <Edited extends object>(panel: Panel<Edited>, record: Edited) => {
  const root = createRoot(document.body.appendChild(document.createElement('div')));
  const draw = (shown: Edited) => act(() => root.render(<PanelRows panel={panel} record={shown} />));
  await draw(record);
  return draw;
};
const labelOf = (input: HTMLInputElement) =>
  input.getAttribute('aria-label') ??
  (input.getAttribute('aria-labelledby') ?? '')
    .split(' ')
    .map((id) => document.getElementById(id)?.textContent)
    .join('');
const input = (type: string, label: string) =>
  [...document.querySelectorAll<HTMLInputElement>(`input[type=${type}]`)].find((one) => labelOf(one) === label)!;
const box = (label: string) => input('text', label);
const type = (label: string, text: string) =>
  act(() => {
    box(label).focus();
    Object.getOwnPropertyDescriptor(HTMLInputElement.prototype, 'value')!.set!.call(box(label), text);
    box(label).dispatchEvent(new Event('input', { bubbles: true }));
  });
const leave = (label: string) => act(() => box(label).blur());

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
  await show(sizes, record);
  for (let length = 0; length <= typed.length; length++) await type(label, typed.slice(0, length));
  expect(record.childHeight).toBe(stored);
  expect(box(label).value).toBe(typed);
  await leave(label);
  expect(box(label).value).toBe(tidied);
});

test('a wrong number is told of while it stands there, and changes nothing', async () => {
  const record = block.make({ elevation: 2 });
  await show(sizes, record);
  await type('Elevation', '80.5');
  expect(document.body.textContent).toContain('Invalid Value');
  await type('Elevation', '80');
  expect(document.body.textContent).not.toContain('Invalid Value');
  expect(record.elevation).toBe(80);
});

test('rows follow what changes elsewhere, even while one is being typed in', async () => {
  const record = block.make({ title: 'Shoes', status: null });
  const draw = await show(sizes, record);
  expect(document.querySelector<HTMLInputElement>('[role=switch]')!.checked).toBe(true);
  await type('Height', '1');
  await act(() => {
    Object.assign(record, { title: 'Hats', childHeight: 42, horizontal: true, status: false });
    record.blockMargin.left = 7;
  });
  expect([box('Title').value, box('Height').value, box('Left').value]).toEqual(['Hats', '42.0', '7.0']);
  expect(input('range', 'Width')).toBeDefined();
  expect(document.querySelector<HTMLInputElement>('[role=switch]')!.checked).toBe(false);

  await type('Height', '5');
  await draw(block.make({ childHeight: 42 }));
  expect(box('Height').value).toBe('42.0');
});

test('what is stored and not offered is shown as well as it can be, and stays until it is changed', async () => {
  const sized = block.make({ childHeight: 2000, crossAxisCount: 0 });
  await show(sizes, sized);
  expect([box('Height').value, box('Columns').value]).toEqual(['2000.0', '0']);
  expect([input('range', 'Height').value, input('range', 'Columns').value]).toEqual(['2900', '0']);
  expect([sized.childHeight, sized.crossAxisCount]).toEqual([2000, 0]);

  const slider = carouselSettings.make({ swiperLayout: 'CUSTOM', pagination: 'STYLE9' });
  await show(layout, slider);
  expect(document.querySelectorAll('input[type=radio]:checked')).toHaveLength(0);
  await act(() => document.querySelector<HTMLInputElement>('input[type=radio]')!.click());
  expect([slider.swiperLayout, slider.pagination]).toEqual(['STACK', 'STYLE9']);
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
