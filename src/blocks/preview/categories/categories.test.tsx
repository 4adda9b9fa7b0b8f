// @vitest-environment happy-dom
import { expect, test } from 'vitest';
import type { BlockType, block } from '../../../model/block';
import { category } from '../../../model/storeData';
import { drawBlock } from '../drawBlock';

function textOf(values: Parameters<typeof block.make>[0], shown: Parameters<typeof category.make>[0]) {
  const categories = [category.make({ name: 'Pots &amp; <b>Pans</b>', ...shown })];
  return drawBlock(values, { categories, brands: categories });
}

test.each([
  ['its name alone', { count: 5 }, 'Pots & Pans'],
  ['what it is', { description: '<p>For cooks</p>' }, 'Pots & PansFor cooks'],
  ['how much there is of it', { description: 'For cooks', count: 5 }, 'Pots & PansFor cooks5 Products'],
])('the row of a category tells %s', async (_what, shown, text) => {
  expect(await textOf({ blockType: 'categoryListTile' }, shown)).toBe(text);
});

// "toString" is an unknown style, but also a property that every object inherits.
const styles = [null, 'STYLE1', 'STYLE2', 'STYLE3', 'STYLE4', 'toString'];

test.each<[BlockType, boolean, string]>([
  ['categoryGrid', false, '- - name name name -'],
  ['brandGrid', true, 'name name - name - name'],
  ['brandScroll', false, 'name name - name name name'],
  ['categorySlider', true, '- - name name - -'],
])('the styles in which a %s names what it shows, being sideways: %s', async (blockType, horizontal, expected) => {
  const texts = [];
  for (const style of styles) texts.push(await textOf({ blockType, horizontal, style }, {}));
  expect(texts.map((text) => (text.includes('Pots') ? 'name' : '-')).join(' ')).toBe(expected);
});
