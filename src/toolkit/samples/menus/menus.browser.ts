/*
 * Tests the menu samples in a real browser: moving through a menu bar by keys, mouse and finger,
 * letters as shortcuts, the searchable dropdown, and the list of views written to the console.
 * Each test loads the menus section of the gallery afresh, so no choice carries over from one to
 * the next.
 */
import { expect, type Page, test } from '@playwright/test';
import { press, waitForTransition } from '../../gallery/finger';

test.beforeEach(({ page }) => page.goto('/gallery.html?section=menus&scope=light3'));

/**
 * Waits for the File menu and then for its transition, so that the pointer steps after it start
 * from a settled menu.
 */
async function seeMenu(page: Page) {
  await page.getByRole('menu', { name: 'File' }).waitFor();
  await waitForTransition(page);
}

/**
 * Without exact, a name would also match entries that merely contain it.
 */
const expectFocus = (page: Page, entry: string) =>
  expect(page.getByRole('menuitem', { name: entry, exact: true })).toBeFocused();

test('arrow keys go on from one menu of a bar to the next, past what lies inside it', async ({ page }) => {
  await press(page, 'File');
  // Each pair is a key and the entry it must focus. Left from File wraps round to View, whose
  // disabled first item is skipped. Right wraps back to File, and down reaches its inner "File"
  // entry, where right and left enter and leave the submenu. From "Save now", which has nothing
  // further inside, right goes on to Style.
  const steps = [
    ['ArrowLeft', 'Minify'],
    ['ArrowRight', 'About'],
    ['ArrowDown', 'File'],
    ['ArrowRight', 'Save now'],
    ['ArrowLeft', 'File'],
    ['ArrowRight', 'Save now'],
    ['ArrowRight', 'Bold'],
  ] as const;
  for (const [key, entry] of steps) {
    await page.keyboard.press(key);
    await expectFocus(page, entry);
  }
  await page.keyboard.press('Escape');
  await expect(page.getByRole('menu')).toHaveCount(0);
});

test('while a menu of a bar is open, pointing at another opens that one, and a click on it closes it', async ({
  page,
}) => {
  await press(page, 'File');
  await seeMenu(page);
  const box = (await page.locator('.menu-bar-button', { hasText: 'View' }).boundingBox())!;
  // Move and click use the same point, so the click lands where the pointer already rests and has
  // opened View.
  const at = [box.x + 5, box.y + 5] as const;
  await page.mouse.move(...at);
  await expect(page.getByRole('menu')).toHaveAccessibleName('View');
  await page.mouse.click(...at);
  await expect(page.getByRole('menu')).toHaveCount(0);
});

test.describe('with a finger', () => {
  // Playwright's tap needs a context with touch support.
  test.use({ hasTouch: true });
  test('a tap on another menu of a bar opens that one', async ({ page }) => {
    await page.getByRole('button', { name: 'File' }).tap();
    await seeMenu(page);
    const box = (await page.locator('.menu-bar-button', { hasText: 'View' }).boundingBox())!;
    await page.touchscreen.tap(box.x + 5, box.y + 5);
    await expect(page.getByRole('menu')).toHaveAccessibleName('View');
  });
});

test('letters open a menu and choose from it, and work as shortcuts where no menu is open', async ({ page }) => {
  await page.getByRole('button', { name: 'File' }).waitFor();
  await page.keyboard.press('Alt+v');
  await expectFocus(page, 'Minify');
  // Neither key may choose anything: "d" belongs to the disabled item, and "n" with Control is not
  // the bare letter. The plain "n" below then chooses Minify.
  for (const key of ['d', 'Control+n']) {
    await page.keyboard.press(key);
    await expectFocus(page, 'Minify');
  }
  await page.keyboard.press('n');
  await expect(page.getByText('Minify!')).toBeVisible();

  const message = page.getByText('The new M3 MenuAnchor is cool!');
  await page.keyboard.press('Alt+s');
  await expect(message).toBeVisible();
  await expect(page.getByText('Last Selected: Show Message')).toBeVisible();
  // A click on the card opens its context menu, which by now offers "Hide Message".
  await page.getByText('Click anywhere').click();
  await page.getByRole('menuitem', { name: 'Hide Message' }).click();
  await expect(message).toHaveCount(0);

  // The menus' letters work with Alt wherever the focus is, except in text fields.
  await page.getByRole('button', { name: 'File' }).focus();
  await page.keyboard.press('Alt+s');
  await expect(message).toBeVisible();
  await page.keyboard.press('Alt+h');
  await expect(message).toHaveCount(0);
  await page.keyboard.press('Alt+t');
  await expectFocus(page, 'Bold');
  await page.keyboard.press('Escape');
  await page.getByRole('combobox').focus();
  // Alt+R would choose Red elsewhere. With the focus in the text field it must do nothing, so the
  // last selected entry stays the same.
  await page.keyboard.press('Alt+r');
  await expect(page.getByText('Last Selected: Hide Message')).toBeVisible();
});

test('a dropdown menu shows all of its options at a click, then those that are typed, and one can’t be chosen', async ({
  page,
}) => {
  const field = page.getByRole('combobox');
  await field.click();
  await page.getByRole('option', { name: 'Cabin overview' }).click();
  await field.click();
  await expect(page.getByRole('option')).toHaveCount(5);
  // Playwright would wait for the disabled option to become enabled; force makes it click
  // regardless.
  await page.getByRole('option', { name: 'Disabled settings' }).click({ force: true });
  await field.press('Escape');
  await expect(field).toHaveValue('Cabin overview');
  await field.click();
  // A click on the field selects its whole text, so typing replaces "Cabin overview" instead of
  // adding to it. Polling allows the selection to come a moment later.
  await expect.poll(() => page.evaluate(() => String(getSelection()))).toBe('Cabin overview');
  await page.keyboard.type('wat');
  await expect(page.getByRole('option')).toHaveText([/Water alert/]);
});

test('Control+T in a menu bar tells the names of views and nothing that they hold', async ({ page }) => {
  const said: string[] = [];
  // Keeps just the messages that mention the menu bar, since the page may log other things.
  page.on('console', (message) => message.text().includes('menu-bar') && said.push(message.text()));
  // The Options button stands outside the menu bar, so this press must go unanswered and the next
  // one gives the single message.
  await page.getByRole('button', { name: 'Options' }).press('Control+t');
  await page.getByRole('button', { name: 'File' }).press('Control+t');
  await expect.poll(() => said.length).toBe(1);
  // The group catches the bar's indentation, and its button must follow two spaces deeper.
  expect(said[0]).toMatch(/\n( +)menu-bar\n\1 {2}menu-bar-button\n/);
  // These are texts on the page, which the list of class names must not reveal.
  expect(said[0]).not.toMatch(/File|Alarm/);
});
