import { expect, type Page, test } from '@playwright/test';
import { drag, middleOf } from '../gallery/finger';
import { moveFirstDown } from '../gallery/keyboard';

test.use({ hasTouch: true, viewport: { width: 400, height: 1000 } });
test.beforeEach(({ page }) => page.goto('/gallery.html?section=lists&scope=light3'));

const fruits = (page: Page) => page.getByRole('list', { name: 'Fruits' }).getByRole('listitem');
const handle = (page: Page, name: string) => page.getByRole('button', { name: `Move ${name}` });

test('rows are reordered by their handle, by a long touch and by keyboard', async ({ page }) => {
  const height = (await fruits(page).first().boundingBox())!.height;

  const apple = await middleOf(handle(page, 'Apple'));
  await page.mouse.move(apple.x, apple.y);
  await page.mouse.down();
  await page.mouse.move(apple.x, apple.y + height, { steps: 5 });
  await page.mouse.move(apple.x, apple.y + height * 2, { steps: 5 });
  await page.mouse.up();
  await expect(fruits(page)).toContainText(['Banana', 'Cherry', 'Apple', 'Date']);

  const isLifted = () => expect(fruits(page).last().locator('[data-dragging]')).toBeVisible();
  await drag(page, await middleOf(page.getByText('Date', { exact: true })), { x: 0, y: -height * 3 }, isLifted);
  await expect(fruits(page)).toContainText(['Date', 'Banana', 'Cherry', 'Apple']);

  await handle(page, 'Date').focus();
  await moveFirstDown(page, 'Date');
  await expect(fruits(page)).toContainText(['Banana', 'Date', 'Cherry', 'Apple']);
});

test('a short touch on a row scrolls and moves nothing', async ({ page }) => {
  await drag(page, await middleOf(page.getByText('Date', { exact: true })), { x: 0, y: -150 });
  await expect(fruits(page)).toContainText(['Apple', 'Banana', 'Cherry', 'Date']);
});

test('a finger uncovers the actions of one row at a time', async ({ page }) => {
  const remove = (name: string) => fruits(page).filter({ hasText: name }).locator('.slide-row-actions button');
  await drag(page, await middleOf(page.getByText('Cherry')), { x: -120, y: 0 });
  await expect(remove('Cherry')).toBeInViewport({ ratio: 1 });
  await expect(remove('Banana')).not.toBeInViewport();
  await drag(page, await middleOf(page.getByText('Banana')), { x: -120, y: 0 });
  await expect(remove('Banana')).toBeInViewport({ ratio: 1 });
  await expect(remove('Cherry')).not.toBeInViewport();
  await remove('Banana').tap();
  await expect(fruits(page)).toContainText(['Apple', 'Cherry', 'Date']);
});

test('the Tab key leads to the menu of a row, which stays in its place, and on to the next when it is deleted', async ({
  page,
}) => {
  const actions = (name: string) => page.getByRole('button', { name: `Actions for ${name}` });
  await handle(page, 'Apple').focus();
  await page.keyboard.press('Tab');
  await expect(actions('Banana')).toBeFocused();
  await expect(page.getByText('Banana')).toBeInViewport({ ratio: 1 });
  await page.keyboard.press('Enter');
  await expect(page.getByRole('menuitem', { name: 'Delete' })).toBeFocused();
  await page.keyboard.press('Enter');
  await expect(fruits(page)).toContainText(['Apple', 'Cherry', 'Date']);
  await expect(actions('Cherry')).toBeFocused();
});

test('a list loads until the window is full, and goes on after a failure', async ({ page }) => {
  const posts = page.getByRole('list', { name: 'Posts' }).getByRole('listitem');
  await expect(page.getByRole('alert')).toBeVisible();
  await expect(posts).toHaveCount(8);
  await page.getByRole('button', { name: 'Try again' }).click();
  await expect(posts).toHaveCount(12);
  await expect(page.getByRole('alert')).toBeHidden();
});
