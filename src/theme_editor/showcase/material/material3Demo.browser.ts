/*
 * Drives the Material demo in a real browser, inside the simulated device. Each test starts from a
 * freshly opened simulator and looks things up within the device, so matches elsewhere on the page
 * do not count. The first test turns the device and checks that state and scroll position survive.
 * The second opens and closes menus, sheets and dialogs in one long run, where later steps rely on
 * what earlier ones left open.
 */
import type { Locator } from '@playwright/test';
import { expect, test } from '../../../../demo_shop/browserTest';
import { drag, middleOf } from '../../../toolkit/gallery/finger';
import { openSimulator, showApp } from '../simulator/simulatorSteps';

test.use({ viewport: { width: 400, height: 1100 } });
test.beforeEach(({ page }) => openSimulator(page));

test('the Material demo goes on where it was when its device is turned', async ({ page }) => {
  const device = await showApp(page, 'Material');
  const turn = () => page.getByRole('button', { name: 'Turn the device' }).click();

  // The position of the last list tells the layouts apart: beside the other it starts more than
  // 150 pixels from the left.
  const sideList = device.locator('.m3-component-list').last();
  const box = device.getByRole('checkbox', { name: 'Option 3' });
  await box.evaluate((it) => it.scrollIntoView());
  // Option 3 starts unticked, so the tick proves that the state outlives both turns and was not
  // simply the default.
  await box.press('Space');
  for (const isBeside of [true, false]) {
    await turn();
    // Polled, because the new layout need not be there right after the click.
    await expect.poll(async () => (await sideList.boundingBox())!.x > 150).toBe(isBeside);
    await expect(box).toBeChecked();
    await expect(box).toBeInViewport();
  }
});

test('what the Material demo opens stays on the device, where keys close it, and its buttons know what is open', async ({
  page,
}) => {
  const device = await showApp(page, 'Material');
  const button = (name: string) => device.getByRole('button', { name, exact: true });
  // Several buttons can share a name, such as Close, so the last one in the document is pressed.
  const press = (name: string) => button(name).last().click();

  await press('About');
  await expect(device.getByText('Media size (w:428, h:926)')).toBeVisible();
  await press('Close');

  const menu = button('Show menu');
  // Escape on the closed menu must not disturb it: the loop below still has to open it with Enter.
  await menu.press('Escape');
  for (const key of ['Escape', 'Tab']) {
    await menu.press('Enter');
    await device.getByRole('menuitem', { name: 'Item 1' }).press(key);
    // Whichever key closes the menu, the focus has to return to its button, which the next round
    // needs in order to press Enter.
    await expect(menu).toBeFocused();
  }
  const colors = device.getByRole('combobox', { name: 'Color' });
  await colors.click();
  await device.getByRole('option', { name: 'Green' }).click();
  await expect(colors).toHaveValue('Green');

  // Scrolls the button to the lower edge, where the sheet would cover it.
  await button('Show bottom sheet').evaluate((it) => it.scrollIntoView({ block: 'end' }));
  await press('Show bottom sheet');
  const sheet = device.getByRole('dialog', { name: 'Bottom sheet' });
  const topOf = async (it: Locator) => (await it.boundingBox())!.y;
  // The button must end up more than 20 pixels above the sheet's top edge. With the sheet at 700,
  // a button at 670 passes and one at 690 does not.
  await expect.poll(async () => (await topOf(sheet)) - (await topOf(button('Hide bottom sheet')))).toBeGreaterThan(20);

  await press('Show dialog');
  const dialog = device.getByRole('dialog', { name: 'What is a dialog?' });
  await expect(dialog).toBeInViewport({ ratio: 0.99 });
  await press('Dismiss');
  await expect(dialog).toHaveCount(0);
  // Closing the dialog must leave the sheet below it open.
  await expect(sheet).toBeVisible();

  // In Material 2, the app bar of this dialog has the primary colour.
  await press('Switch to Material 2');
  await press('Show full-screen dialog');
  const bar = device.locator('.m3-full-screen-dialog .app-bar');
  // The bar's actual colour is read from the page and compared with that of the button's text,
  // which would be invisible if they were equal.
  const fill = await bar.evaluate((it) => getComputedStyle(it).backgroundColor);
  await expect(button('Close').last()).not.toHaveCSS('color', fill);
  await press('Close');
  // The dialog blocks everything below it until it has left.
  await expect(device.locator('[data-leaving]')).toHaveCount(0);
  // The wording shows that the sheet's flag is still set after the change of theme and the dialog.
  await expect(button('Hide bottom sheet')).toBeVisible();

  // Dragging the handle down closes the sheet from within, so the button can say Show again only
  // if the sheet reported its closing.
  await drag(page, await middleOf(device.locator('.bottom-panel-handle')), { x: 0, y: 160 });
  await expect(sheet).toHaveCount(0);
  await expect(button('Show bottom sheet')).toBeVisible();
});
