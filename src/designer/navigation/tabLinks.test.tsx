// @vitest-environment happy-dom
import { expect, test } from 'vitest';
import { LinkTargetPicker } from '../../editor_kit/links/LinkTargetPicker';
import { control, show, tap, type } from '../../editor_kit/testScreen';
import { AppModel } from '../../model/AppModel';
import { bottomNavItem } from '../../model/navigationSettings';
import { type Platform, site } from '../../model/site';
import { linkedTab, tabLinks } from './tabLinks';

async function openLinks(platform: Platform, link = {}) {
  const model = new AppModel();
  model.currentSite.site = site.make({ type: platform, name: '', url: 'https://shop.example' });
  const tab = bottomNavItem.make({ label: 'Shop', icon: '', activeIcon: '', ...link });
  await show(<LinkTargetPicker item={linkedTab(tab)} links={tabLinks} />, { model });
  return tab;
}

test.each([
  ['woocommerce', 15],
  ['wordPressBlog', 13],
  ['opencart', 9],
  ['magento', 9],
  ['odoo', 5],
] as const)('a tab of a shop on %s can lead to %i kinds of places', async (platform, count) => {
  await openLinks(platform);
  expect(document.querySelectorAll('.list-tile')).toHaveLength(count);
});

test('a tab keeps its label and its link under its own names', async () => {
  const tab = await openLinks('woocommerce');
  await tap('WebView');
  await type('URL', 'https://shop.example/about');
  expect(tab).toMatchObject({ label: 'Shop', link: 'webView', linkId: 'https://shop.example/about' });
  await tap('Cart');
  expect(tab).toMatchObject({ label: 'Shop', link: 'cart' });
});

test('what was typed for another platform can still be changed', async () => {
  await openLinks('opencart', { link: 'contactForm7', linkId: '42' });
  expect(control('Form Id').value).toBe('42');
});
