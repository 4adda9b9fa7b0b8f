import type { Page } from '@playwright/test';
import { expect, test } from '../../../demo_shop/browserTest';
import { press, tapTarget } from '../../toolkit/gallery/finger';
import { backTo, openTile, save } from '../ownerSteps';

interface Blocks {
  blocks: { title: string; children: { title: string; linkType: string; linkId: string; image: string }[] }[];
}

/** The template "Gift guide" as the demo shop offers it. */
async function giftGuide({ request }: Page): Promise<Blocks> {
  const templates = await (await request.get('/demo-shop/orlenby/templates/main/templates')).json();
  return templates.find(({ name }: { name: string }) => name === 'Gift guide');
}

/** Titles, links and pictures of a page's blocks and their items. */
const told = ({ blocks }: Blocks) =>
  blocks.map(({ title, children }) => [
    title,
    ...children.map(({ title, linkType, linkId, image }) => [title, linkType, linkId, image]),
  ]);

test('a page takes the blocks of a template, with their links, in place of its own', async ({ page, shop }) => {
  const home = await shop.saved('lumeno_blocks');
  await page.goto('/');
  await openTile(page, 'Pages');
  await press(page, 'Weekend sale');
  await press(page, 'Blocks');
  await press(page, 'Menu');
  await press(page, 'Templates');
  await press(page, 'USE Gift guide');
  await press(page, 'Yes');
  await backTo(page, 'Weekend sale');
  await save(page);
  const saved = (await shop.saved('QVXPAGE1')) as Blocks;
  expect(told(saved)).toEqual(told(await giftGuide(page)));
  expect(await shop.saved('lumeno_blocks')).toEqual(home);
});

test('an empty home page can begin with a template, and takes another one later', async ({ page, shop }) => {
  await shop.save('lumeno_blocks', []);
  await page.goto('/');
  await press(page, 'Start with a template');
  await tapTarget(page, 'Weekend sale').click();
  await press(page, 'Apply');
  await press(page, 'Yes');
  await expect(tapTarget(page, 'Product Scroll, Ends soon')).toBeVisible();
  await press(page, 'Menu');
  await press(page, 'Templates');
  await tapTarget(page, 'Gift guide').click();
  await press(page, 'Apply');
  await press(page, 'Yes');
  await press(page, 'Publish');
  await expect(page.getByText('Published')).toBeVisible();
  await expect(page.locator('.toast')).toHaveCount(0);
  const blocks = (await shop.saved('lumeno_blocks')) as Blocks['blocks'];
  expect(told({ blocks })).toEqual(told(await giftGuide(page)));
});

test('a collection that didn’t load can’t be replaced; one that did is added to, and emptied', async ({
  page,
  shop,
}) => {
  await shop.save('qvx_my_blocks', [{ name: 'Mine', description: '', blocks: [] }]);
  await shop.injectFaults({ myblocks: 'error' });
  await page.goto('/');
  await press(page, 'Menu');
  await press(page, 'My Templates');
  const tryAgain = page.getByRole('button', { name: 'Try again' });
  await expect(tryAgain).toBeVisible();
  for (const name of ['Save', 'Blocks'])
    await expect(page.getByRole('main').getByRole('button', { name })).toHaveCount(0);

  await shop.injectFaults({});
  await tryAgain.click();
  await press(page, 'Blocks');
  for (const _ of [1, 2]) {
    await press(page, 'ADD Gift guide');
    await press(page, 'Yes');
  }
  await page.goBack();
  await tapTarget(page, 'Gift guide').last().click();
  await tapTarget(page, 'Product Grid, Under $40').click();
  await press(page, 'Delete');
  await press(page, 'Yes');
  await backTo(page, 'My Templates');
  await save(page);
  const { blocks } = await giftGuide(page);
  const saved = (await shop.saved('qvx_my_blocks')) as (Blocks & { name: string })[];
  expect(saved.map(({ name, blocks }) => [name, blocks.length])).toEqual([
    ['Mine', 0],
    ['Gift guide', blocks.length],
    ['Gift guide', blocks.length - 1],
  ]);

  for (const name of ['Mine', 'Gift guide', 'Gift guide']) {
    await page
      .getByRole('button', { name: `Actions for ${name}` })
      .first()
      .click();
    await page.getByRole('menuitem', { name: 'Delete' }).click();
    await press(page, 'Yes');
  }
  await expect(page.getByText('No Templates!')).toBeVisible();
  await save(page);
  expect(await shop.saved('qvx_my_blocks')).toEqual([]);
});
