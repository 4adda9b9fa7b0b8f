import { afterEach, describe, expect, test } from 'vitest';
import { appSettings } from './appSettings';
import { block, newBlock } from './block';
import { currentSite } from './currentSite';
import { fillDefaultSocialLinks } from './fillDefaultSocialLinks';
import { type Json, jsonText } from './json';
import { menuItem } from './menuItem';
import { bottomNavBarSettings } from './navigationSettings';
import { appPage, pageSummary } from './pages';
import { product } from './product';
import { randomSaleEndDate } from './saleEndDate';
import samplePage from './samples/page.json?raw';
import { site } from './site';
import { storeBootstrap } from './storeBootstrap';
import { category, post } from './storeData';
import { blockTemplate } from './templates';
import { textStyleSettings } from './textStyles';
import { vendorAppSettings } from './vendorAppSettings';

interface Readable {
  name: string;
  read(stored: object): object;
  write(record: object): Json;
}
const asSaved = (type: Readable, stored: object) => JSON.parse(jsonText(type.write(type.read(stored))));

test.each<[Readable, object, object, string]>([
  [block, {}, { id: 0, status: true, blockType: null, headerAlign: 'none', crossAxisCount: 2 }, 'defaults'],
  [block, { showExcerpt: 'no', linkType: false }, { showExcerpt: true, linkType: '' }, 'what counts as missing'],
  [block, { childWidth: '250', linkId: '7' }, { childWidth: 250, linkId: 7 }, 'numbers as texts'],
  [block, { blockType: 'animatedTextList' }, { blockType: 'animatedText' }, 'the one type with a name of its own'],
  [
    textStyleSettings,
    { fontFamily: 5, fontWeight: 'FontWeight.bold' },
    { fontFamily: '5', fontWeight: 700 },
    'a style',
  ],
  [
    appSettings,
    { splashDuration: 3.5, catalogueMode: 'true' },
    { splashDuration: 0, catalogueMode: false },
    'mildness',
  ],
  [appSettings, { builtInScheme: 'Their.red', themeMode: 1 }, { builtInScheme: 'red', themeMode: 'system' }, 'choices'],
  [vendorAppSettings, { account: '' }, { editOrder: true, otpLogin: false }, 'a section that was never saved'],
  [appPage, { backgroundImage: '', blockTheme: false }, { backgroundImage: null, title: 'New page' }, 'emptied fields'],
  [product, { formated_price: '$1', formatted_price: '$2' }, { formattedPrice: '$1' }, 'the first of two spellings'],
  [product, { sale_price: '', average_rating: '4.50' }, { average_rating: 4.5 }, 'a product that is not on sale'],
  [
    post,
    { link: 'a', title: { rendered: 'Hi' }, image: false, date: '0000-00-00 00:00:00' },
    { title: 'Hi', image: '' },
    'a post without a picture and a date',
  ],
])('reads $1 as $2: $3', (type, stored, expected) => expect(type.read(stored)).toMatchObject(expected));

test.each<[Readable, object, object, string]>([
  [
    block,
    { blockType: 'hologram', depth: { cm: 3 } },
    { blockType: 'hologram', depth: { cm: 3 } },
    'what only a newer app knows',
  ],
  [textStyleSettings, { backgroundColor: 'ff0000' }, { backgroundColor: '0xffff0000', textBaseline: null }, 'a colour'],
  [menuItem, { buttonStyle: {} }, { parent: '', buttonStyle: { shadowColor: '0xffffffff', padding: 10 } }, 'a button'],
])('saves $1 as $2: $3', (type, stored, expected) => expect(asSaved(type, stored)).toMatchObject(expected));

test.each<[Readable, object, string]>([
  [block, { products: [{ name: 'Hat' }] }, 'products'],
  [textStyleSettings, {}, 'backgroundColor'],
  [menuItem, { buttonStyle: '' }, 'buttonStyle'],
])('saves $1 without $2', (type, stored, key) => expect(asSaved(type, stored)).not.toHaveProperty(key));

test.each<[Readable, unknown, string]>([
  [storeBootstrap, { lumeno_blocks: 'none' }, 'StoreBootstrap, lumeno_blocks: expected a list, found a text'],
  [storeBootstrap, { lumeno_settings: ['none'] }, 'StoreBootstrap, lumeno_settings: expected an object, found a list'],
  [appPage, { blocks: 7 }, 'AppPage, blocks: expected a list, found a number'],
  [blockTemplate, { blocks: { of: 'others' } }, 'BlockTemplate, blocks: expected a list, found an object'],
  [pageSummary, { id: 'seven' }, 'PageSummary, id: "seven" is no number'],
])('takes no broken design for an empty one: %o %o', (type, stored, message) =>
  expect(() => type.read(stored as object)).toThrow(message),
);

test('the shop’s data never keeps the design away, and is left out only where it can’t be read', () => {
  const shop = storeBootstrap.read({
    recentProducts: [
      { name: 2024, average_rating: '4.5', rating_count: '3', on_sale: 'maybe', images: 'none', weight: 1.5 },
      'sold out',
      { name: ['Hat'], formated_price: 12, images: { 1: { src: 'hat.jpg' } } },
    ],
    categories: { 0: { id: '7', count: 'many' }, 2: { id: 8 } },
    posts: false,
    informations: [{ id: 3, title: 'Terms', href: 'terms' }, { id: '4' }],
    user: [],
  });
  expect(shop).toMatchObject({
    recentProducts: [
      { name: '2024', average_rating: 4.5, rating_count: 3, on_sale: false, images: [] },
      { name: null, formattedPrice: '12', images: [{ src: 'hat.jpg' }] },
    ],
    categories: [{ id: 7, count: 0 }, { id: 8 }],
    posts: [],
    informations: [{ id: '3' }],
    user: { id: 0 },
  });
  expect([shop.recentProducts.length, shop.informations.length]).toEqual([2, 1]);
});

test('a page that is saved untouched is the same to the letter', () => {
  const onOneLine = samplePage.replace(/\n\s*/g, '').replaceAll(/(":|[{,]) | (?=})/g, '$1');
  expect(jsonText(appPage.write(appPage.read(JSON.parse(samplePage))))).toBe(onOneLine);
});

test('an empty answer is an empty design, and so is one whose options were never saved', () => {
  const never = { lumeno_blocks: false, lumeno_settings: '', lumeno_theme: false, user: false, firebaseSettings: '' };
  expect(storeBootstrap.read(never)).toEqual(storeBootstrap.read({}));
  expect(storeBootstrap.read({})).toMatchObject({ blocks: [], user: { id: 0 }, settings: { dialCode: '+1' } });
});

test('each design has its own bottom navigation', () => {
  bottomNavBarSettings.read({}).items.pop();
  expect(bottomNavBarSettings.read({}).items.map((item) => item.label)).toEqual([
    'Home',
    'Category',
    'Cart',
    'Account',
  ]);
});

test('a new block has no id until the site gives it one', () => {
  expect(JSON.parse(jsonText(block.write(newBlock({ title: 'New' }))))).toMatchObject({
    id: null,
    status: null,
    title: 'New',
    headerAlign: 'top_center',
  });
});

test('a sale of a ready-made design ends in one to six days, and only where there is one', () => {
  const ends = Array.from({ length: 200 }, () => {
    const sale = { flashSale: true, saleEndDate: '' };
    randomSaleEndDate(sale, Date.parse('2025-01-01T12:00'));
    return sale.saleEndDate;
  });
  expect([...new Set(ends)].sort()).toEqual([2, 3, 4, 5, 6, 7].map((day) => `2025-01-0${day}T12:00:00.000`));
  const none = { flashSale: false, saleEndDate: '' };
  randomSaleEndDate(none);
  expect(none.saleEndDate).toBe('');
});

describe('social links that ready-made designs show', () => {
  const linksOf = (url: string, stored = {}) => {
    const settings = appSettings.read({ whatsapp: '4912', ...stored });
    fillDefaultSocialLinks(settings, url);
    return settings.socialLink;
  };

  test('are called like the site', () => {
    expect(linksOf('https://shop.example.com')).toMatchObject({
      facebook: expect.stringMatching(/\/example$/),
      whatsapp: expect.stringMatching(/\/4912$/),
      bottomText: 'https://shop.example.com',
    });
  });

  test.each([
    ['http://localhost', {}],
    ['http://127.0.0.1:4600/demo-shop', {}],
    ['', {}],
    ['https://shop.example.com', { socialLink: { whatsapp: 'mine' } }],
  ])('stay as they are for %s with %o', (url, stored) => expect(linksOf(url, stored).facebook).toBe(''));
});

describe('on an odoo site', () => {
  const before = currentSite.site;
  afterEach(() => {
    currentSite.site = before;
  });

  test('the picture of a category is asked for by its id', () => {
    currentSite.site = site.make({ url: 'https://a.example', type: 'odoo' });
    expect(category.read({ id: 7, image: 'other.png' }).image).toBe(
      'https://a.example/web/image?model=product.public.category&id=7&field=image_1920',
    );
  });
});
