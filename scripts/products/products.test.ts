import { existsSync } from 'node:fs';
import { expect, it } from 'vitest';
import { sampleProducts } from '../../src/theme_editor/showcase/shop/sampleProducts';
import { products } from './products';

it('draws as many pictures as the shop shows', () => {
  const shown = sampleProducts.flatMap(({ pictures }) => pictures.map((address) => address.split('/').at(-1)));
  const drawn = Object.entries(products).flatMap(([name, all]) => all.map((_, index) => `${name}-${index + 1}.svg`));
  expect(shown).toEqual(drawn);
  expect(drawn.filter((file) => !existsSync(`assets/images/shop/${file}`))).toEqual([]);
});
