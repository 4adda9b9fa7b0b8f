import { expect, type Page } from '@playwright/test';
import { press, waitForTransition } from '../toolkit/gallery/finger';

// Steps that many browser tests of the designer have in common.

/** Opens a page from the "Settings" tab of the dashboard. */
export async function openTile(page: Page, name: string) {
  await press(page, 'Settings');
  await page.getByRole('main').getByRole('button', { name, exact: true }).click();
  // Waits until the page's code has loaded. Until then a test could press a tile of the tab that has the same name.
  await expect(page.locator('[data-opened]')).toBeVisible();
}

export async function openThemeEditor(page: Page) {
  await page.goto('/');
  await press(page, 'Theme');
  await press(page, 'Flex Theme');
}

/** Presses a row of the site's settings, and not a button of the same name in the previewed app. */
export const pressRow = (page: Page, name: string) =>
  page
    .locator('.list-tile-press')
    .and(page.getByRole('button', { name, exact: true }))
    .click();

/** Chooses "Delete" in the menu of a list's row. */
export async function deleteEntry(page: Page, name: string) {
  await press(page, `Actions for ${name}`);
  await page.getByRole('menuitem', { name: 'Delete' }).click();
}

/** Waits for the site's answer as well, since the message may still be that of an earlier save. */
export async function save(page: Page) {
  const answer = page.waitForResponse((response) => /save_options/.test(response.request().postData() ?? ''));
  await press(page, 'Save');
  await answer;
  await expect(page.getByText(/^(Saved|Theme Updated)/)).toBeVisible();
}

/** Goes back until the page with this title is on top. */
export async function backTo(page: Page, title: string) {
  const heading = page.getByRole('heading', { name: title, exact: true });
  while (!(await heading.isVisible()) || (await heading.locator('xpath=ancestor::*[@inert]').count()) > 0) {
    await page.goBack();
    await waitForTransition(page);
  }
}
