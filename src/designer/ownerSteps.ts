import { expect, type Page } from '@playwright/test';
import { look, press } from '../toolkit/gallery/finger';

// What owners do again and again in the designer, for its browser tests.

/** From the tab with everything that concerns the shop. */
export async function openTile(page: Page, name: string) {
  await press(page, 'Settings');
  await page.getByRole('main').getByRole('button', { name, exact: true }).click();
  // Its file comes first, and the tab has a tile of the same name as what is pressed next.
  await expect(page.locator('[data-opened]')).toBeVisible();
}

/** The editor of the shop's theme. */
export async function openThemeEditor(page: Page) {
  await page.goto('/');
  await press(page, 'Theme');
  await press(page, 'Flex Theme');
}

/** A row of the site's settings. The app beside them may have a button of the same name. */
export const pressRow = (page: Page, name: string) =>
  page
    .locator('.list-tile-press')
    .and(page.getByRole('button', { name, exact: true }))
    .click();

/** The message alone may be that of the save before. */
export async function save(page: Page) {
  const answer = page.waitForResponse((response) => /save_options/.test(response.request().postData() ?? ''));
  await press(page, 'Save');
  await answer;
  await expect(page.getByText(/^(Saved|Theme Updated)/)).toBeVisible();
}

/** Closes pages until this one is in view again. */
export async function backTo(page: Page, title: string) {
  const heading = page.getByRole('heading', { name: title, exact: true });
  while (!(await heading.isVisible()) || (await heading.locator('xpath=ancestor::*[@inert]').count()) > 0) {
    await page.goBack();
    await look(page);
  }
}
