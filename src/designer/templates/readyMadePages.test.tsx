// @vitest-environment happy-dom
import { afterEach, expect, test } from 'vitest';
import { layoutsFor } from '../../blocks/editor/chooser/layoutsFor';
import { show, tap } from '../../editor_kit/testScreen';
import { AppModel } from '../../model/AppModel';
import { blockTypes, newBlock } from '../../model/block';
import { currentSite } from '../../model/currentSite';
import { type Platform, site } from '../../model/site';
import { category } from '../../model/storeData';
import { blockTemplate } from '../../model/templates';
import { firstHomePageTemplates } from './blockTemplates';
import { fittingBlocks } from './fittingBlocks';

const before = currentSite.site;
afterEach(() => {
  currentSite.site = before;
});

/** Offers a ready-made page. The returned function gives the types of the blocks that the home page has now. */
async function offer(type: Platform, blocks: object[], tags: Promise<object[]> = Promise.resolve([])) {
  const model = new AppModel();
  currentSite.site = site.make({ type, url: 'https://shop.example' });
  model.design.receive(model.design.homePage, [{ blockType: 'textList' }], 0);
  model.shopData.categories.push(category.make({ id: 7, name: 'Mugs' }));
  const api = { adminAjaxPost: () => tags };
  const services = { templates: 'https://designs.example', demoShop: null };
  const template = blockTemplate.read({ name: 'Spring', blocks });
  await show(firstHomePageTemplates.button!(template), { model, api, services } as never);
  return () => model.design.homePage.content.map(({ blockType }) => blockType);
}

test('a blog gets posts and categories in place of goods, and hears before what its app can’t show', async () => {
  const home = await offer('wordPressBlog', [
    { blockType: 'productScroll', title: 'Fresh', linkType: 'newArrivals' },
    { blockType: 'productGrid', title: 'Offers', linkType: 'onSale' },
    { blockType: 'brandGrid', linkId: 3 },
    { blockType: 'storeList', title: 'Makers' },
    { blockType: 'bannerList' },
  ]);
  await tap('USE Spring');
  expect(document.querySelector('.dialog-content')!.textContent).toBe(
    'Would you like to apply this template? It replaces your home page. It comes without “Offers” and “Makers”, which your app can’t show. “Fresh” becomes “Post Scroll”. “Brand Grid” becomes “Category Grid”.',
  );
  await tap('Yes');
  expect(home()).toEqual(['postScroll', 'categoryGrid', 'bannerList']);
});

test.each<Platform>(['woocommerce', 'opencart', 'odoo', 'wordPressBlog'])(
  'on %s no ready-made page has blocks that the owner couldn’t add',
  (type) => {
    currentSite.site = site.make({ type });
    const offered = [...layoutsFor(type).values()].flat();
    const fitting = fittingBlocks(blockTypes.map((blockType) => newBlock({ blockType })));
    expect(offered).toEqual(expect.arrayContaining(fitting.map(({ blockType }) => blockType)));
  },
);

test('where the shop has too few categories, entries named after them are left out, and texts stay', async () => {
  const toCategory = (title: string, linkId: string) => ({ title, linkType: 'category', linkId });
  const children = [{ ...toCategory('Bowls', '2'), description: 'We are a family firm.' }];
  const home = await offer('woocommerce', [
    { blockType: 'bannerList', children: [toCategory('Mugs', '1')] },
    ...['textList', 'htmlList', 'animatedTextList'].map((blockType) => ({ blockType, children })),
    { blockType: 'iconsGrid', children: [toCategory('Plates', '3')] },
  ]);
  await tap('USE Spring');
  await tap('Yes');
  expect(home()).toEqual(['bannerList', 'textList', 'htmlList', 'animatedText']);
});

test('who leaves while the shop still looks for the places of links keeps the home page', async () => {
  let answer = (_: object[]) => {};
  const tags = new Promise<object[]>((resolve) => {
    answer = resolve;
  });
  const children = [{ title: 'Offers', linkType: 'product_tag', linkId: '5' }];
  const home = await offer('woocommerce', [{ blockType: 'bannerList', children }], tags);
  await tap('USE Spring');
  await tap('Yes');
  await tap('No');
  answer([]);
  await tap('USE Spring');
  expect(home()).toEqual(['textList']);
  await tap('Yes');
  expect(home()).toEqual(['bannerList']);
});
