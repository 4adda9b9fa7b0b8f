import type { Page } from '@playwright/test';
import { expect, test } from '../../../../demo_shop/browserTest';
import { press, tapTarget } from '../../../toolkit/gallery/finger';

test.use({ viewport: { width: 400, height: 800 } });

async function saveAll(page: Page) {
  const steps = { Theme: 'Save', Home: 'Publish' };
  for (const [tab, button] of Object.entries(steps)) {
    await press(page, tab);
    const answer = page.waitForResponse((response) => /save_options/.test(response.request().postData() ?? ''));
    await press(page, button);
    await answer;
  }
  await press(page, 'Theme');
}

interface Design {
  name: string;
  bottomNavigationBar: { items: { label: string }[] };
  lumeno_theme: { flexLight: { colors: { primary: string } } };
  lumeno_blocks: { title: string }[];
}

test('a ready-made design changes nothing while one walks through it, and the theme and the home page once it is applied', async ({
  page,
  shop,
}) => {
  const saved = async () => [await shop.saved('lumeno_theme'), await shop.saved('lumeno_blocks')];
  await shop.save('lumeno_blocks', [{ blockType: 'bannerGrid', title: 'Mine', children: [] }]);
  const offered = await page.request.get('/demo-shop/orlenby/templates/main/theme-templates');
  const [, design] = (await offered.json()) as [Design, Design];
  await page.goto('/');
  await saveAll(page);
  const own = await saved();

  await press(page, 'Theme Templates');
  const bars = page.locator('.device-screen .collapsing-app-bar');
  await expect(bars.nth(1)).toBeVisible();
  const hidden = await bars.first().evaluate(async (bar: HTMLElement) => {
    bar.closest('.device-screen')!.closest('.page-body')!.scrollTop = 100;
    for (const _ of [1, 2]) await new Promise(requestAnimationFrame);
    return bar.style.getPropertyValue('--hidden');
  });
  expect(hidden, 'app bars on the phones don’t collapse when their list is scrolled').toBe('');
  await tapTarget(page, design.name).click();
  const app = page.locator('.app-on-phone');
  await press(page, 'Menu');
  await expect(app.getByRole('dialog')).toContainText('Lighting');
  await page.goBack();
  for (const { label } of design.bottomNavigationBar.items.toReversed()) {
    await app.getByRole('button', { name: label, exact: true }).click();
  }
  await page.goBack();
  await page.goBack();
  await saveAll(page);
  expect(await saved()).toEqual(own);

  const apply = async () => {
    await press(page, 'Theme Templates');
    await tapTarget(page, design.name).click();
    await press(page, 'Apply');
    await press(page, 'Yes');
  };
  await apply();
  await press(page, 'Undo');
  await saveAll(page);
  expect(await saved()).toEqual(own);

  await apply();
  await saveAll(page);
  const [theme, blocks] = await saved();
  const { primary } = design.lumeno_theme.flexLight.colors;
  expect(theme).toMatchObject({ flexLight: { colors: { primary } } });
  expect(blocks).toMatchObject(design.lumeno_blocks.map(({ title }) => ({ title })));
});
