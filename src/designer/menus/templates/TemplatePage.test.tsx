// @vitest-environment happy-dom
import { expect, test } from 'vitest';
import { show, tap } from '../../../editor_kit/testScreen';
import { AppModel } from '../../../model/AppModel';
import { menuGroup, menuItem } from '../../../model/menuItem';
import { storeBootstrap } from '../../../model/storeBootstrap';
import { category } from '../../../model/storeData';
import { menuTemplate } from '../../../model/templates';
import { appMenus } from '../appMenus';
import { TemplateMenu } from './TemplateMenu';
import { TemplatePage } from './TemplatePage';
import { TriedTemplate } from './TriedTemplate';

test('icons that were removed from a template come back, also after its page was closed', async () => {
  const items = ['RemixIcons.home_line', '', 'RemixIcons.star_line'].map((leading) => menuItem.make({ leading }));
  const template = menuTemplate.make({ name: 'Shop', menuGroup: [menuGroup.make({ menuItems: items })] });
  const tried = new TriedTemplate(template);
  const page = (key: number) => <TemplatePage key={key} tried={tried} menu={appMenus.account} />;
  const draw = await show(page(1), { model: new AppModel() });
  await tap('Remove Icons');
  expect(items.map(({ leading }) => leading)).toEqual(['', '', '']);
  await draw(page(2));
  await tap('Remove Icons');
  expect(items.map(({ leading }) => leading)).toEqual(['RemixIcons.home_line', '', 'RemixIcons.star_line']);
});

test.each([
  ['a page of menu groups has neither categories nor social links', undefined, 'HelpContact'],
  ['a menu has both', appMenus.sideMenu, 'HelpContactRangeTeashop@example.com'],
  ['an account page has both', appMenus.account, 'HelpContactRangeTeashop@example.com'],
])('%s, and so has the preview of what is ready-made for it', async (_, menu, texts) => {
  const model = new AppModel();
  model.shopData = storeBootstrap.make({ categories: [category.make({ id: 7, name: 'Tea' })] });
  model.design.appSettings.content.socialLink.bottomText = 'shop@example.com';
  const help = menuGroup.make({ title: 'Help', menuItems: [menuItem.make({ title: 'Contact' })] });
  const range = menuGroup.make({ title: 'Range', type: 'Categories' });
  await show(<TemplateMenu template={menuTemplate.make({ menuGroup: [help, range] })} menu={menu} />, { model });
  const icons = document.querySelectorAll('[aria-hidden]');
  for (const icon of icons) icon.remove();
  expect(document.querySelector('.app-screen')!.textContent).toBe(texts);
});
