import type { Page } from '@playwright/test';
import { expect, test } from '../../demo_shop/browserTest';
import { openTile, pressRow } from '../designer/ownerSteps';
import { openSimulator, showApp } from '../theme_editor/showcase/simulator/simulatorSteps';
import { press, waitForTransition } from '../toolkit/gallery/finger';

const NOTCH = 47;
const LOWER_BAR = 21;

/** Controls at the edges of a screen, where scrolling can't move them out from under the notch. */
const atEdges = '.app-bar button, .destination, .floating-button, .dialog-actions button';

const covered = (page: Page) =>
  page.evaluate(
    ([controls, notch, lowerBar]) =>
      [...document.querySelectorAll(`.page-stack :is(${controls})`)]
        .filter((control) => {
          const { left, right, bottom } = control.getBoundingClientRect();
          const isFree = left >= notch && right <= innerWidth - notch && bottom <= innerHeight - lowerBar;
          return !isFree && control.checkVisibility() && !control.closest('[inert]');
        })
        .map((control) => control.getAttribute('aria-label') ?? control.textContent),
    [atEdges, NOTCH, LOWER_BAR] as const,
  );

for (const width of [844, 700]) {
  test(`a phone ${width} wide, held sideways, has nothing to press under its notch`, async ({ page, shop: _ }) => {
    await page.setViewportSize({ width, height: 390 });
    await page.goto('/');
    await expect(page.getByText('Shop by room').first()).toBeVisible();
    await page.evaluate(
      (sizes) => {
        for (const [side, size] of Object.entries(sizes))
          document.documentElement.style.setProperty(`--safe-${side}`, `${size}px`);
      },
      { left: NOTCH, right: NOTCH, bottom: LOWER_BAR },
    );
    await expect.poll(() => covered(page), 'home').toEqual([]);
    await page.getByText('Shop by room').first().click();
    await waitForTransition(page);
    await expect.poll(() => covered(page), 'block').toEqual([]);
    await page.getByRole('tab', { name: 'Color', exact: true }).click();
    await press(page, 'Background Color');
    await waitForTransition(page);
    await expect.poll(() => covered(page), 'colour').toEqual([]);
    await press(page, 'Cancel');
    await press(page, 'Back');
    await press(page, 'Settings');
    await press(page, 'Sites');
    await waitForTransition(page);
    await expect.poll(() => covered(page), 'sites').toEqual([]);
  });
}

/** Simulates an iPhone's keyboard, which covers the page. Returns a function that sets the visible height. */
async function layKeyboardOver(page: Page) {
  await page.addInitScript(() => {
    const seen = Object.assign(new EventTarget(), { scale: 1, height: 800 });
    Object.defineProperty(window, 'visualViewport', { value: seen });
  });
  await page.setViewportSize({ width: 390, height: 800 });
  return (height: number) =>
    page.evaluate((height) => {
      Object.assign(window.visualViewport!, { height });
      window.visualViewport!.dispatchEvent(new Event('resize'));
    }, height);
}

test('a keyboard over the page leaves the field on a simulated device in sight', async ({ page }) => {
  const seeOnly = await layKeyboardOver(page);
  await openSimulator(page);
  const field = (await showApp(page, 'Login')).getByRole('textbox', { name: 'Password' });
  await field.click();
  await seeOnly(400);
  const lower = async () => {
    const { y, height } = (await field.boundingBox())!;
    return y + height;
  };
  await expect.poll(lower).toBeLessThan(400);
});

test('a keyboard over the page leaves the buttons of a dialog in sight', async ({ page, shop: _ }) => {
  const seeOnly = await layKeyboardOver(page);
  await page.goto('/');
  await page.getByText('Shop by room').first().click();
  await page.getByRole('tab', { name: 'Color', exact: true }).click();
  await press(page, 'Background Color');
  const field = page.getByRole('dialog').getByRole('textbox');
  await field.focus();
  await seeOnly(460);
  const lower = async (name: string) => {
    const { y, height } = (await page.getByRole('dialog').getByRole('button', { name, exact: true }).boundingBox())!;
    return y + height;
  };
  await expect.poll(() => lower('OK')).toBeLessThan(460);
  await expect(field).toBeInViewport({ ratio: 1 });
  expect((await field.boundingBox())!.y).toBeLessThan(460);
  await seeOnly(800);
  await expect.poll(() => lower('OK')).toBeGreaterThan(460);
});

test('a keyboard over a small phone leaves “Save” in sight', async ({ page, shop: _ }) => {
  const seeOnly = await layKeyboardOver(page);
  await page.goto('/');
  await openTile(page, 'Settings');
  await pressRow(page, 'Menu');
  const button = page.getByRole('button', { name: 'Save', exact: true });
  await expect(button).toHaveCount(1);
  await seeOnly(380);
  await expect
    .poll(async () => {
      const { y, height } = (await button.boundingBox())!;
      return y + height;
    })
    .toBeLessThan(380);
});
