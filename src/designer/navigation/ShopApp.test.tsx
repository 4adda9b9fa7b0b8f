// @vitest-environment happy-dom
import { expect, test } from 'vitest';
import { show, tap } from '../../editor_kit/testScreen';
import { AppModel } from '../../model/AppModel';
import { category } from '../../model/storeData';
import { ShopApp } from './ShopApp';

test('what was opened from one tab doesn’t lie over the next', async () => {
  const model = new AppModel();
  const settings = model.design.appSettings.content;
  settings.pageLayout.category = 'layout13';
  model.shopData.categories = [
    category.make({ id: 1, name: 'Kitchen' }),
    category.make({ id: 2, name: 'Tea', parent: 1 }),
  ];
  await show(<ShopApp settings={settings} />, { model });
  await tap('Category');
  await tap('Kitchen');
  await tap('Cart');
  expect([...document.querySelectorAll('h1')].map(({ textContent }) => textContent)).toEqual(['Cart']);
});

test('the home page has the shop’s app bar, and a tab without a preview says what customers will see', async () => {
  const model = new AppModel();
  const settings = model.design.appSettings.content;
  settings.appBarStyle.searchBar = true;
  Object.assign(settings.bottomNavigationBar.items[1]!, {
    label: 'About us',
    link: 'webView',
    linkId: 'https://example.com/about-us',
  });
  await show(<ShopApp settings={settings} />, { model });
  const app = document.querySelector('.shop-app')!;
  expect(app.textContent).toContain('Search products');
  await tap('About us');
  expect(app.textContent).toContain('https://example.com/about-us');
  expect(app.textContent).not.toContain('Search products');
});
