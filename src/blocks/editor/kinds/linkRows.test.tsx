// @vitest-environment happy-dom
import { beforeEach, expect, test } from 'vitest';
import type { App } from '../../../api/App';
import { PanelRows } from '../../../editor_kit/PanelRows';
import { eventually, isThere, seeEverything, show, tap } from '../../../editor_kit/testScreen';
import { AppModel } from '../../../model/AppModel';
import { block } from '../../../model/block';
import { site } from '../../../model/site';
import { storeBootstrap } from '../../../model/storeBootstrap';
import { category } from '../../../model/storeData';
import { productLink } from './linkRows';

const model = new AppModel();
model.currentSite.site = site.make({ type: 'woocommerce', name: '', url: 'https://shop.example' });
model.shopData = storeBootstrap.make({ categories: [category.make({ id: 7, name: 'Tea' })] });
const api = { adminAjaxPost: async () => [{ id: 8, name: 'Gifts' }] };

beforeEach(seeEverything);

test.each([
  ['New', 'New', 'Best Selling'],
  ['Tea', 'Gifts', 'Best Selling'],
  ['Our teas', 'Our teas', 'Our teas'],
])('the heading "%s" of a category is "%s" for a tag and "%s" for a collection', async (title, ofTag, ofCollection) => {
  const products = block.make({ title, linkType: 'product_cat', linkId: 7 });
  await show(<PanelRows panel={[productLink]} record={products} />, { model, api } as unknown as App);
  const choose = async (...names: string[]) => {
    if (!isThere(names[0]!)) await tap('Link');
    for (const name of names) await tap(name);
  };
  await choose('Product Tag', 'Gifts', 'OK');
  await eventually(() => expect(products.linkType).toBe('product_tag'));
  expect(products.title).toBe(ofTag);
  await choose('Best Selling');
  expect(products.title).toBe(ofCollection);
});
