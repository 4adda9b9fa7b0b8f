import { expect, test } from 'vitest';
import { ShopVisit } from './ShopVisit';

test.each([
  ['https://www.shop.example/b', 'a page of the shop', 'Told'],
  ['https://bank.example/', 'another site, whose name a script of the shop borrows', ''],
  ['nowhere', 'no address', ''],
])('a page that calls itself %s: %s', (address, _what, title) => {
  const visit = new ShopVisit('https://shop.example/a');
  visit.readMessage({ title: 'Told', address });
  expect(visit.current.title).toBe(title);
});
