import { expect, test } from '@playwright/test';
import { middleOf, tapTarget } from '../gallery/finger';

test.beforeEach(({ page }) => page.goto('/gallery.html?section=content&scope=light3'));

test('only the innermost target answers a tap, and none answers a drag', async ({ page }) => {
  const block = tapTarget(page, 'Block');
  const tile = block.getByText('Tile');
  await tile.click();
  await block.click({ position: { x: 5, y: 5 } });
  await page.getByRole('button', { name: 'Block' }).press('Enter');
  const { x, y } = await middleOf(tile);
  await page.mouse.move(x, y);
  await page.mouse.down();
  await page.mouse.move(x + 60, y, { steps: 3 });
  await page.mouse.up();
  await tile.click();
  await expect(page.locator('output')).toHaveText('tile block block tile');
});

test('a picture of 120 by 60 in a box of 72 by 72 keeps its proportions where it should', async ({ page }) => {
  const sizeOf = async (fit: string) => {
    const box = await page.getByRole('img', { name: fit }).boundingBox();
    return [box?.width, box?.height];
  };
  expect(await sizeOf('fitWidth')).toEqual([72, 36]);
  expect(await sizeOf('fitHeight')).toEqual([144, 72]);
  expect(await sizeOf('cover')).toEqual([72, 72]);
  await expect(page.getByText('Broken')).toBeVisible();
});

test('a view that fails leaves a notice, and comes back when its fault is mended', async ({ page }) => {
  await page.getByRole('button', { name: 'Break it' }).click();
  await expect(page.getByRole('alert')).toContainText('The sample can’t be shown.');
  await page.getByRole('button', { name: 'Mend it' }).click();
  await page.getByRole('button', { name: 'Try again' }).click();
  await expect(page.getByText('All is well')).toBeVisible();
});
