// @vitest-environment happy-dom
import { act } from 'react';
import { createRoot, type Root } from 'react-dom/client';
import { beforeEach, expect, test, vi } from 'vitest';
import { type Block, block } from '../../../model/block';
import { localTimeText } from '../../../model/saleEndDate';
import { BlockTitleHeader } from './BlockTitleHeader';

const now = Date.parse('2027-03-01T12:00:00.000');
const inMinutes = (minutes: number) => localTimeText(new Date(now + minutes * 60_000));

let isInView = true;
class Observer {
  constructor(private readonly tell: (entries: { isIntersecting: boolean }[]) => void) {}
  observe() {
    this.tell([{ isIntersecting: isInView }]);
  }
  disconnect() {}
}

let root: Root;
const leave = () => act(() => root.unmount());

beforeEach(() => {
  vi.stubGlobal('IS_REACT_ACT_ENVIRONMENT', true);
  vi.stubGlobal('IntersectionObserver', Observer);
  isInView = true;
  vi.useFakeTimers({ now, toFake: ['Date', 'setTimeout', 'clearTimeout'] });
  root = createRoot(document.body);
  return leave;
});

const show = (...blocks: Block[]) =>
  act(() => root.render(blocks.map((it, index) => <BlockTitleHeader key={index} block={it} />)));
const wait = (seconds: number) => act(() => vi.advanceTimersByTime(seconds * 1000));
const words = () =>
  [...document.querySelectorAll('.block-header *')]
    .filter((it) => it.children.length === 0)
    .map((it) => it.textContent)
    .join(' ');

const titled = { title: 'Summer', showTitle: true, headerAlign: 'top_left' };
const onSale = { ...titled, flashSale: true, saleEndDate: inMinutes(90) };

test.each<[string, Parameters<typeof block.make>[0], string]>([
  ['a title', titled, 'Summer'],
  ['a hidden title', { ...titled, showTitle: false }, ''],
  ['a title without a place of its own', { ...titled, headerAlign: 'none' }, 'Summer'],
  ['products, of which there are more', { ...titled, blockType: 'productGrid' }, 'Summer View All'],
  ['a sale', { ...onSale, blockType: 'productGrid' }, 'Summer 1 30 0'],
  ['a sale without a title', { ...onSale, showTitle: false }, '1 30 0'],
  ['a sale without a place', { ...onSale, headerAlign: 'stack' }, ''],
  ['a long sale', { ...onSale, saleEndDate: inMinutes(5 * 24 * 60 + 7) }, 'Summer 99 7 0'],
  ['a sale that is over', { ...onSale, saleEndDate: inMinutes(-1) }, 'Summer'],
  ['a sale without a readable end', { ...onSale, saleEndDate: 'soon' }, 'Summer'],
])('%s', async (_name, values, expected) => {
  await show(block.make(values));
  expect(words()).toBe(expected);
});

test('a countdown follows the time and an edited end, and stops at zero', async () => {
  const sale = block.make(onSale);
  await show(sale);
  await wait(2);
  expect(words()).toBe('Summer 1 29 58');
  await act(() => {
    sale.saleEndDate = inMinutes(1);
  });
  expect(words()).toBe('Summer 0 0 58');
  await wait(70);
  expect(words()).toBe('Summer 0 0 0');
  expect(vi.getTimerCount()).toBe(0);
});

test('all countdowns share one timer, which ends with the last of them', async () => {
  await show(block.make(onSale), block.make(onSale));
  expect(vi.getTimerCount()).toBe(1);
  await leave();
  expect(vi.getTimerCount()).toBe(0);
});

test('a countdown out of view keeps no timer', async () => {
  isInView = false;
  await show(block.make(onSale));
  expect(words()).toBe('Summer 1 30 0');
  expect(vi.getTimerCount()).toBe(0);
});
