import { expect, test } from 'vitest';
import type { App } from '../../api/App';
import { newBlock } from '../../model/block';
import { newMenuItem } from '../../model/menuItem';
import { timeFromText } from '../../model/saleEndDate';
import { hasSamplePictures, ownCopies } from './ownCopies';

const shopAt = (url: string, demoShop: string | null = 'http://192.168.1.5:4600/demo-shop') =>
  ({ model: { currentSite: { url } }, services: { demoShop } }) as App;

const banner = (values: Parameters<typeof newMenuItem>[0]) => newBlock({ children: [newMenuItem(values)] });

test.each([
  ['of the shop itself', 'https://shop.example/a.png', 'https://shop.example', true],
  ['that everybody can see', 'https://pictures.example/a.png', 'https://shop.example', true],
  ['that is no address', 'a.png', 'https://shop.example', true],
  ['of this computer, in its own shop', 'http://localhost:4600/a.png', 'http://localhost:4600/demo-shop', true],
  ['of this computer', 'http://localhost:4600/a.png', 'https://shop.example', false],
  ['of this computer, in another shop on it', 'http://127.0.0.1:4600/a.png', 'http://localhost:8080', false],
  ['of the demo shop as a phone sees it', 'http://192.168.1.5:4600/a.png', 'https://shop.example', false],
  ['of a site whose name only begins so', 'https://localhost.example/a.png', 'https://shop.example', true],
])('a picture %s: %s, taken over to %s', (_which, image, site, stays) => {
  const html = `<p>Lamps <img alt="A lamp" src="${image}" width=40> for all</p>`;
  const original = banner({ image, description: html });
  const [own] = ownCopies([original], shopAt(site));
  expect(own!.children[0]).toMatchObject(
    stays ? { image, description: html } : { image: '', description: '<p>Lamps  for all</p>' },
  );
  expect(original.children[0]).toMatchObject({ image, description: html });
  for (const values of [{ image }, { description: html }])
    expect(hasSamplePictures([banner(values)], shopAt(site))).toBe(!stays);
});

test('only sales get a new end, in one to six days', () => {
  const past = '2020-01-01T00:00:00.000';
  const originals = [true, false].map((flashSale) => newBlock({ flashSale, saleEndDate: past }));
  const blocks = ownCopies(originals, shopAt(''));
  const days = (timeFromText(blocks[0]!.saleEndDate).getTime() - Date.now()) / 86_400_000;
  expect(Math.round(days)).toBeGreaterThanOrEqual(1);
  expect(Math.round(days)).toBeLessThanOrEqual(6);
  expect(blocks[1]!.saleEndDate).toBe(past);
});
