import { expect, type Page, test } from '@playwright/test';
import { drag, middleOf, press } from '../gallery/finger';

test.use({ hasTouch: true, viewport: { width: 400, height: 800 } });
test.beforeEach(async ({ page }) => {
  await page.goto('/gallery.html?section=pages&scope=light3');
  await press(page, 'Play');
});

test('a sheet leaves its page usable, and covers nothing that can’t be scrolled out', async ({ page }) => {
  const sheet = page.getByRole('dialog', { name: 'Player' });
  const top = async () => (await sheet.boundingBox())!.y;
  const end = async (name: string) => {
    const { y, height } = (await page.getByRole('button', { name }).boundingBox())!;
    return y + height;
  };
  await expect(sheet).toBeFocused();
  await expect.poll(() => end('Add')).toBeLessThan(await top());
  await page.getByLabel('Note').fill('Typed');
  await page.getByText('Line 40').scrollIntoViewIfNeeded();
  await expect(page.getByText('Line 40')).toBeInViewport({ ratio: 1 });
  await page.locator('.page-body').evaluate((body) => body.scrollTo(0, body.scrollHeight));
  const last = (await page.getByText('Line 40').boundingBox())!;
  expect(last.y + last.height).toBeLessThan(await top());
});

const ways = {
  'its handle': async (page) => drag(page, await middleOf(page.locator('.bottom-panel-handle')), { x: 0, y: 70 }),
  Escape: (page) => page.getByLabel('Note').press('Escape'),
  Back: (page) => page.goBack(),
  'its button': (page) => press(page, 'Stop'),
} satisfies Record<string, (page: Page) => Promise<unknown>>;

test('who opened a sheet knows that it was closed, in whatever way', async ({ page }) => {
  for (const [way, close] of Object.entries(ways)) {
    await close(page);
    await expect(page.getByRole('dialog', { name: 'Player' }), way).toHaveCount(0);
    await press(page, 'Play');
    await expect(page.getByRole('dialog', { name: 'Player' })).toBeFocused();
    await expect(page.getByRole('button', { name: 'Stop' })).toBeInViewport();
  }
});

test('Escape closes what lies over the page before its sheet', async ({ page }) => {
  await press(page, 'Task');
  await expect(page.getByRole('main', { name: 'One task' })).toBeFocused();
  await page.keyboard.press('Escape');
  await expect(page.getByRole('main', { name: 'One task' })).toHaveCount(0);
  await expect(page.getByRole('dialog', { name: 'Player' })).toBeVisible();
  await page.keyboard.press('Escape');
  await expect(page.getByRole('dialog', { name: 'Player' })).toHaveCount(0);
});
