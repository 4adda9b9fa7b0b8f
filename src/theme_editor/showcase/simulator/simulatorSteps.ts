import type { Page } from '@playwright/test';
import { openThemeEditor } from '../../../designer/ownerSteps';

export async function openSimulator(page: Page) {
  await openThemeEditor(page);
  await page.getByRole('tab', { name: 'Theme simulator' }).click();
}

export const tabOf = (page: Page, app: string) =>
  page.getByRole('tablist', { name: 'App' }).first().getByRole('tab', { name: app, exact: true });

/** The simulated screen (an iframe) that shows this demo app. */
export const screenOf = (page: Page, app: string) =>
  page.getByRole('tabpanel', { name: app, exact: true }).locator('iframe').first();

/** Opens a demo app in the simulator and returns what is on its screen. */
export async function showApp(page: Page, app: string) {
  await tabOf(page, app).click();
  return screenOf(page, app).contentFrame();
}

export async function chooseDevice(page: Page, name: string) {
  await page.getByRole('button', { name: /^Device:/ }).click();
  await page.getByRole('menuitemradio', { name, exact: true }).click();
}
