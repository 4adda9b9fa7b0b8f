import { expect, test } from 'vitest';
import { sampleProducts } from './sampleProducts';

test('every product has its pictures', () => {
  expect(sampleProducts.filter(({ pictures }) => pictures.includes(undefined!))).toEqual([]);
});
