// @vitest-environment happy-dom
import { act } from 'react';
import { expect, test } from 'vitest';
import { AppModel } from '../../model/AppModel';
import { menuItem } from '../../model/menuItem';
import { type Platform, site } from '../../model/site';
import { storeBootstrap } from '../../model/storeBootstrap';
import { category } from '../../model/storeData';
import { PanelRows } from '../PanelRows';
import { control, eventually, isThere, show, tap, type } from '../testScreen';
import { itemLink } from './itemLink';
import { linkDetail } from './LinkName';
import { LinkTargetPicker } from './LinkTargetPicker';
import { linkTypes } from './linkTypes';

function shop(platform: Platform, brands = 1) {
  const model = new AppModel();
  model.currentSite.site = site.make({ type: platform, name: '', url: 'https://shop.example' });
  model.shopData = storeBootstrap.make({
    categories: [category.make({ id: 15, name: 'Fish &amp; Chips', count: 3 }), category.make({ id: 7, name: 'Tea' })],
    brands: Array.from({ length: brands }, (_, index) => category.make({ id: index + 1, name: 'Brand' })),
  });
  return { model };
}
const rows = () => [...document.querySelectorAll('.list-tile-title')].map((title) => title.textContent);

test.each([
  ['woocommerce', 1, 45],
  ['opencart', 1, 29],
  ['wordPressBlog', 1, 21],
  ['odoo', 1, 26],
  ['magento', 1, 0],
  ['woocommerce', 0, 43],
] as const)('a shop on %s with %i brands offers %i kinds of links', async (platform, brands, count) => {
  await show(<LinkTargetPicker item={menuItem.make()} links={linkTypes} />, shop(platform, brands));
  expect(rows()).toHaveLength(count);
});

test('links are searched by what they are called, and by everyday words', async () => {
  await show(<LinkTargetPicker item={menuItem.make()} links={linkTypes} />, shop('woocommerce'));
  for (const [word, label] of [
    ['phone', 'URL Launcher'],
    ['call', 'URL Launcher'],
    ['WhatsApp', 'URL Launcher'],
    ['basket', 'Cart'],
    ['map', 'URL Launcher'],
    ['mail', 'Contact Form 7'],
    ['favorite', 'WishList'],
  ] as const) {
    await type('Search Links', word);
    expect(rows(), word).toContain(label);
  }
  await type('Search Links', 'VIEW');
  expect(rows()).toEqual(['Page (WebView)', 'Web View', 'Web View (Show after loading)', 'Vendor Web View']);
  await type('Search Links', 'Garden');
  expect(document.body.textContent).toContain('Nothing found for “Garden”');
  expect(rows()).toContain('Category');
  expect(rows()).not.toContain('Cart');
});

test.each([
  ['Cart', 'cart', ''],
  ['Your basket', 'cart', 'Cart'],
  ['Category', 'category', 'Category: Tea'],
  ['Cart', '', ''],
])('below "%s" a link to %j says %j', async (title, linkType, said) => {
  await show(<p>{linkDetail(title, { links: linkTypes, type: linkType, id: '7' })}</p>, shop('woocommerce'));
  expect(document.querySelector('p')!.textContent).toBe(said);
});

test('an item leads to what was chosen, and the way back changes nothing', async () => {
  const item = menuItem.make({ title: 'New', linkId: '0' });
  const link = () => [item.linkType, item.linkId, item.title];
  await show(<LinkTargetPicker item={item} links={linkTypes} />, shop('woocommerce'));
  await tap('Category');
  await tap('Tea (0)');
  await tap('Back');
  expect(link()).toEqual(['', '0', 'New']);
  for (const name of ['Category', 'Fish & Chips (3)', 'OK']) await tap(name);
  expect(link()).toEqual(['category', '15', 'Fish & Chips']);
  await tap('Cart');
  expect(link()).toEqual(['cart', '15', 'Fish & Chips']);
  await tap('Web View');
  expect(link()).toEqual(['webView', '', 'Fish & Chips']);
  await type('URL', 'https://shop.example/about');
  await tap('Web View (Show after loading)');
  expect(link()).toEqual(['webViewSAL', 'https://shop.example/about', 'Fish & Chips']);
  for (const name of ['Cart', 'Web View']) await tap(name);
  expect(link()).toEqual(['webView', 'https://shop.example/about', 'Fish & Chips']);
});

test.each([
  ['URL Launcher', '030 123 45 67', 'tel:0301234567'],
  ['Web View', 'www.shop.example/about', 'https://www.shop.example/about'],
  ['Web View', 'about us', 'about us'],
])(
  'a link of the kind "%s" to "%s" becomes %s while it is typed, and its field shows that once it is left',
  async (kind, typed, linkId) => {
    const item = menuItem.make();
    await show(<LinkTargetPicker item={item} links={linkTypes} />, shop('woocommerce'));
    await tap(kind);
    await type('URL', typed);
    expect([item.linkId, control('URL', 'input, textarea').value]).toEqual([linkId, typed]);
    await act(async () => control('URL', 'input, textarea').blur());
    expect(control('URL', 'input, textarea').value).toBe(linkId);
    await type('URL', typed);
    await act(async () => {
      item.linkId = 'https://newer.example';
    });
    expect(control('URL', 'input, textarea').value).toBe('https://newer.example');
  },
);

test('“OK” keeps the page open while the link leads nowhere, and says what is missing', async () => {
  await show(<LinkTargetPicker item={menuItem.make()} links={linkTypes} />, shop('woocommerce'));
  await tap('URL Launcher');
  await type('URL', 'Call us');
  await act(async () => control('URL', 'textarea').blur());
  await tap('OK');
  expect(document.activeElement).toBe(control('URL', 'textarea'));
  expect(document.body.textContent).toContain('Enter a phone number');
});

test('a removed link can be put back until there is another one', async () => {
  const item = menuItem.make({ linkType: 'category', linkId: '7' });
  await show(<PanelRows panel={[itemLink]} record={item} />, shop('woocommerce'));
  for (const name of ['Unset Link', 'Undo', 'Unset Link', 'Link', 'Cart']) await tap(name);
  await eventually(() => expect([isThere('Link'), isThere('Undo')]).toEqual([true, false]));
  expect(item).toMatchObject({ linkType: 'cart', linkId: '0' });
});

test('a typed title stays; one that came from a link follows it', async () => {
  const item = menuItem.make({ title: 'Our teas' });
  await show(<LinkTargetPicker item={item} links={linkTypes} />, shop('woocommerce'));
  for (const name of ['Category', 'Tea (0)', 'OK']) await tap(name);
  expect(item).toMatchObject({ linkId: '7', title: 'Our teas' });
  item.title = 'Tea';
  for (const name of ['Category', 'Fish & Chips (3)', 'OK']) await tap(name);
  expect(item).toMatchObject({ linkId: '15', title: 'Fish & Chips' });
});

test('a typed form id is there again after other kinds of links were looked at', async () => {
  const item = menuItem.make();
  await show(<LinkTargetPicker item={item} links={linkTypes} />, shop('woocommerce'));
  await tap('Contact Form 7');
  await type('Form Id', '42');
  for (const name of ['Cart', 'Web View', 'Category', 'Tea (0)', 'OK']) await tap(name);
  expect(item.linkId).toBe('7');
  await tap('Contact Form 7');
  expect(item).toMatchObject({ linkType: 'contactForm7', linkId: '42' });
});
