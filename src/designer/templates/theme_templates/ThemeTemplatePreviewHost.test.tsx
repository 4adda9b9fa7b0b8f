// @vitest-environment happy-dom
import { expect, test } from 'vitest';
import { isThere, show, tap } from '../../../editor_kit/testScreen';
import { AppModel } from '../../../model/AppModel';
import { newBlock } from '../../../model/block';
import { menuGroup, menuItem } from '../../../model/menuItem';
import { bottomNavBarSettings, bottomNavItem } from '../../../model/navigationSettings';
import { appTemplate } from '../../../model/templates';
import { ThemeTemplatePreviewHost } from './ThemeTemplatePreviewHost';

const titles = () => [...document.querySelectorAll('h1')].map(({ textContent }) => textContent);

test('each tab leads to its page, one without a page leaves that in view, and nothing can be edited', async () => {
  const model = new AppModel();
  model.design.homePage.content.push(newBlock({}));
  const orders = menuGroup.make({ menuItems: [menuItem.make({ title: 'Orders' })] });
  model.design.appSettings.content.accountGroup = [orders];
  const bar = bottomNavBarSettings.make();
  bar.items.push(bottomNavItem.make({ label: 'Wishlist', link: 'wishlist' }));
  await show(<ThemeTemplatePreviewHost template={appTemplate.make({ bottomNavigationBar: bar })} />, { model });

  expect(isThere('Menu')).toBe(true);
  await tap('Category');
  expect(titles()).toEqual(['Categories']);
  await tap('Cart');
  await tap('Wishlist');
  expect(titles()).toEqual(['Cart']);
  await tap('Account');
  expect(document.body.textContent).toContain('Orders');
  expect(isThere('Orders')).toBe(false);
  await tap('Home');
  expect(isThere('Menu')).toBe(true);
});

test('a single tab isn’t shown', async () => {
  const bottomNavigationBar = bottomNavBarSettings.make({ items: [bottomNavItem.make({ label: 'Start' })] });
  const template = appTemplate.make({ bottomNavigationBar, blocks: [newBlock({})] });
  await show(<ThemeTemplatePreviewHost template={template} />, { model: new AppModel() });
  expect([isThere('Menu'), isThere('Start')]).toEqual([true, false]);
});
