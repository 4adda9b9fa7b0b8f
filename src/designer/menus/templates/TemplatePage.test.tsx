// @vitest-environment happy-dom
import { expect, test } from 'vitest';
import { show, tap } from '../../../editor_kit/testScreen';
import { AppModel } from '../../../model/AppModel';
import { menuGroup, menuItem } from '../../../model/menuItem';
import { menuTemplate } from '../../../model/templates';
import { appMenus } from '../appMenus';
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
