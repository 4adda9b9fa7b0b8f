// @vitest-environment happy-dom
import { expect, test, vi } from 'vitest';
import { type Block, type BlockType, block } from '../../../model/block';
import type { Platform } from '../../../model/site';
import { applyInitialValues, blankBlock } from './applyInitialValues';
import { layoutsFor } from './layoutsFor';

test('a shop is offered what its app can show', () => {
  const groups = (platform: Platform) => [...layoutsFor(platform).keys()];
  expect(groups('woocommerce')).toEqual([
    'Banner Layout',
    'Category Layout',
    'Products Layout',
    'Store Layout',
    'Brand Layout',
    'Post Layout',
    'Text Layout',
    'Animated Text Layout',
    'HTML Layout',
    'Video Layout',
    'Google AdMob Layout',
    'Icons Layout',
    'List Tile',
    'Buttons',
  ]);
  const ending = ['Icons Layout', 'List Tile', 'Buttons'];
  const [banners, categories] = groups('woocommerce');
  const sale = [banners, categories, 'Products Layout', 'Text Layout'];
  expect(groups('odoo')).toEqual([...sale, 'Animated Text Layout', 'HTML Layout', 'Video Layout', ...ending]);
  expect(groups('opencart')).toEqual([...sale, 'HTML Layout', 'Video Layout', 'Google AdMob Layout', ...ending]);
  const blog = [banners, categories, 'Post Layout', 'Text Layout', 'HTML Layout', 'Video Layout'];
  expect(groups('wordPressBlog')).toEqual([...blog, 'Google AdMob Layout', ...ending]);
  expect(groups('magento')).toEqual([]);
  expect(layoutsFor('opencart').get('Video Layout')).toEqual(['videoList', 'videoListWithController']);
  expect(layoutsFor('odoo').get('List Tile')).toEqual(['listTile']);
});

const added = (blockType: BlockType) => applyInitialValues(blankBlock(blockType));

test.each<[BlockType, string, Partial<Block>]>([
  ['postList', 'stays as it began', { title: 'New', childWidth: 200, childHeight: 300, children: [] }],
  ['productSlider', 'has room for prices', { showTitle: false, childHeight: 330 }],
  ['bannerSlider', 'has no gaps', { mainAxisSpacing: 0, crossAxisSpacing: 0, childHeight: 200 }],
  ['buttonGrid', 'has low cells', { childWidth: 100, childHeight: 24 }],
  ['iconsScroll', 'is dark', { backgroundColor: 0xff000000, titleColor: 0xffffffff, title: 'Service' }],
])('a new %s %s', (type, _how, expected) => {
  expect(added(type)).toMatchObject(expected);
});

test.each<[BlockType, number, object]>([
  ['bannerGrid', 4, { title: 'New', image: '', linkId: '0', iconStyle: null }],
  ['interstitialAdBanner', 1, { title: 'New' }],
  ['textList', 4, { description: expect.stringMatching(/^"Shop Smarter.*" - This app helps/) }],
  ['htmlList', 1, { description: expect.stringMatching(/^ {8}<h2>.*\n {8}<p>(.|\n)*\n {12}<li>(.|\n)*\n {8}$/) }],
  ['iconsGrid', 8, { leading: 'CupertinoIcons.chat_bubble', trailing: '', iconStyle: { color: 0xffffffff } }],
  ['listTile', 8, { title: 'Contact Us', trailing: 'CupertinoIcons.chevron_right', iconStyle: null }],
])('a new %s begins with %i children of its own', (type, count, first) => {
  const { children } = added(type);
  expect(children).toHaveLength(count);
  expect(children[0]).toMatchObject(first);
  expect(new Set([...children, ...added(type).children])).toHaveProperty('size', 2 * count);
});

test('a sale that is switched on later ends ten days after the block was added, also into the next month', () => {
  vi.useFakeTimers({ now: new Date('2025-01-31T23:30:00') });
  expect(added('postList')).toMatchObject({ saleEndDate: '2025-02-10T23:30:00.000', flashSale: false });
  vi.useRealTimers();
});

test('a preset keeps what it holds', () => {
  const held = { childHeight: 77, style: 'STYLE3', children: added('bannerList').children.slice(0, 3) };
  const preset = block.make({ ...held, blockType: 'bannerPresets' });
  expect(applyInitialValues(preset)).toMatchObject({ childHeight: 77, style: 'STYLE3', children: { length: 3 } });
});
