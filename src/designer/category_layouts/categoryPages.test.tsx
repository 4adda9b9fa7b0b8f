// @vitest-environment happy-dom
import { runInAction } from 'mobx';
import { act } from 'react';
import { expect, test } from 'vitest';
import { isThere, show, tap } from '../../editor_kit/testScreen';
import { AppModel } from '../../model/AppModel';
import { pageLayouts } from '../../model/shopSettings';
import { storeBootstrap } from '../../model/storeBootstrap';
import { category } from '../../model/storeData';
import { CategoryLayoutChooser } from './CategoryLayoutChooser';
import { categoryLayoutFor } from './categoryLayouts';

const women = [5, 0, 'Women &amp; Girls'] as const;
const shirts = [6, 5, 'Shirts'] as const;
const formal = [7, 6, 'Formal'] as const;
const sale = [8, 0, 'Sale'] as const;
const circle = [9, 9, 'Circle'] as const;

/** Opens a layout. The returned function loads the shop's categories again, as new records. */
async function open(layout: string) {
  const model = new AppModel();
  const load = (...entries: (readonly [id: number, parent: number, name: string])[]) =>
    act(async () =>
      runInAction(() => {
        const categories = entries.map(([id, parent, name]) => category.make({ id, parent, name }));
        model.shopData = storeBootstrap.make({ categories });
      }),
    );
  const { Page } = categoryLayoutFor(layout);
  await show(<Page />, { model });
  await load(women, shirts, formal, sale, circle);
  return load;
}

const inReach = (element: Element) => !element.closest('[inert]');
const names = () =>
  [...document.querySelectorAll('.clamped-text, .list-tile-title > span')]
    .filter((element) => inReach(element) && element.childElementCount === 0)
    .map(({ textContent }) => textContent);
const canBePressed = (name: string) => isThere(name, 'button');

test('the tree opens level by level, and stays open when the data comes again', async () => {
  const load = await open('layout4');
  expect(names()).toEqual(['Women & Girls', 'Sale']);
  await tap('Women & Girls');
  await tap('Shirts');
  expect(names()).toEqual(['Women & Girls', 'Shirts', 'Formal', 'Sale']);
  expect(canBePressed('Formal')).toBe(false);
  await load(sale, women, shirts, formal);
  expect(names()).toEqual(['Sale', 'Women & Girls', 'Shirts', 'Formal']);
  await tap('Women & Girls');
  expect(names()).toEqual(['Sale', 'Women & Girls']);
});

test.each(['layout9', 'layout10'])('%s unfolds one level, and only where there is one', async (layout) => {
  await open(layout);
  await tap('Women & Girls');
  expect(names()).toEqual(['Women & Girls', 'Shirts', 'Sale']);
  expect(canBePressed('Sale')).toBe(false);
});

test('the sidebar keeps the chosen category while the shop has it', async () => {
  const load = await open('layout1');
  expect(names()).toEqual(['Women & Girls', 'Sale', 'Shirts']);
  await tap('Sale');
  expect(names()).toEqual(['Women & Girls', 'Sale']);
  await load(women, shirts, sale, [10, 8, 'Last Pieces']);
  expect(names()).toEqual(['Women & Girls', 'Sale', 'Last Pieces']);
  await load(women, shirts);
  expect(names()).toEqual(['Women & Girls', 'Shirts']);
  await load(circle);
  expect(names()).toEqual([]);
});

test.each([
  ['without categories', []],
  ['with none at the top', [category.make({ id: 6, parent: 5, name: 'Shirts' })]],
])('a shop %s chooses by sample ones', async (_which, categories) => {
  const model = new AppModel();
  model.shopData = storeBootstrap.make({ categories });
  await show(<CategoryLayoutChooser layouts={pageLayouts.make({})} />, { model });
  for (const name of ['Show as a list', 'Preview Layout 04', 'Women']) await tap(name);
  expect(names()).toEqual(expect.arrayContaining(['Women', 'New in', 'Men']));
});

test('a category opens a page of those below it, which follows the data', async () => {
  const load = await open('layout13');
  expect(canBePressed('Sale')).toBe(false);
  await tap('Women & Girls');
  expect(names()).toEqual(['Shirts']);
  await load(women, shirts, [11, 5, 'Shoes'], formal);
  expect(names()).toEqual(['Shirts', 'Shoes']);
  await tap('Shirts');
  expect(names()).toEqual(['Formal']);
  await tap('Back');
  expect(names()).toEqual(['Shirts', 'Shoes']);
});
