import type { Locator, Page } from '@playwright/test';
import { expect, test } from '../../../demo_shop/browserTest';
import { drag, middleOf, tapTarget, waitForDrop, waitForTransition } from '../../toolkit/gallery/finger';
import { moveFirstDown } from '../../toolkit/gallery/keyboard';

type Role = Parameters<Page['getByRole']>[0];

/** Uses the application with a finger, a mouse or the keyboard. */
interface InputMethod {
  press(name: string, role?: Role): Promise<void>;
  /** Confirms the choice in a picker with the button of this name. */
  accept(name: string): Promise<void>;
  /** Makes an entry of a list change places with the next one. */
  moveDown(name: string): Promise<void>;
}

const named = (page: Page, name: string, role: Role = 'button') => page.getByRole(role, { name, exact: true }).first();

/** The element that takes the tap. In a block's preview that isn't the button itself, which lies below the picture. */
const touchable = (page: Page, name: string, role?: Role) =>
  tapTarget(page, name)
    .or(named(page, name, role))
    .first();

/** Waits until the page can be touched, then returns the middle of an entry's drag handle. */
async function handleOf(page: Page, name: string) {
  const handle = named(page, `Move ${name}`);
  await handle.waitFor();
  await waitForTransition(page);
  return middleOf(handle);
}

const finger = (page: Page): InputMethod => ({
  press: (name, role) => touchable(page, name, role).tap(),
  accept: (name) => named(page, name).tap(),
  async moveDown(name) {
    await drag(page, await handleOf(page, name), { x: 0, y: 60 });
    await waitForDrop(page);
  },
});

const mouse = (page: Page): InputMethod => ({
  press: (name, role) => touchable(page, name, role).click(),
  accept: (name) => named(page, name).click(),
  async moveDown(name) {
    const { x, y } = await handleOf(page, name);
    await page.mouse.move(x, y);
    await page.mouse.down();
    await page.mouse.move(x, y + 30, { steps: 3 });
    await page.mouse.move(x, y + 60, { steps: 3 });
    await expect(page.getByText('Changes places with').first()).toBeVisible();
    await page.mouse.up();
    await waitForDrop(page);
  },
});

/** Moves the focus to a control as a person would: with Tab, and with the arrow keys between the choices of a group. */
async function reach(page: Page, control: Locator, isChoice: boolean) {
  const hasFocus = () => control.evaluate((element) => element === document.activeElement);
  await control.waitFor();
  for (let steps = 0; steps < 80; steps++) {
    if (await hasFocus()) return;
    const isInGroup =
      isChoice && (await page.evaluate(() => document.activeElement?.matches('[type=radio],[role=tab]')));
    await page.keyboard.press(isInGroup ? 'ArrowRight' : 'Tab');
  }
  throw new Error('The keyboard doesn’t get there.');
}

const keyboard = (page: Page): InputMethod => ({
  async press(name, role) {
    if (name === 'Back') return page.keyboard.press('Escape');
    await reach(page, named(page, name, role), role === 'radio' || role === 'tab');
    await page.keyboard.press('Space');
  },
  accept: () => page.keyboard.press('Enter'),
  async moveDown(name) {
    await reach(page, named(page, `Move ${name}`), false);
    await moveFirstDown(page, name);
  },
});

const ofNewerApp = { blockType: 'carousel3d', title: 'Round and round' };

for (const [name, use, inputMethod] of [
  ['a finger', { viewport: { width: 400, height: 800 }, hasTouch: true, isMobile: true }, finger],
  ['a mouse', { viewport: { width: 1280, height: 800 } }, mouse],
  ['the keyboard', { viewport: { width: 1280, height: 800 } }, keyboard],
] as const) {
  test.describe(`with ${name}`, () => {
    test.use(use);

    test('a banner slider is added, filled, set, moved, published, and found as it was', async ({ page, shop }) => {
      test.slow();
      const { press, accept, moveDown } = inputMethod(page);
      const pressAll = async (...names: string[]) => {
        for (const each of names) {
          await waitForTransition(page);
          await press(each);
        }
      };
      await shop.save('lumeno_blocks', [ofNewerApp]);
      await page.goto('/');

      await press('Blocks');
      await press('Banner Slider', 'radio');
      await pressAll('ADD');
      // A wide window opens the new block by itself. On a phone, a tap opens it together with a banner and its picture
      // picker, so go back twice.
      if (use.viewport.width < 720) await pressAll('Banner Slider, New', 'Back', 'Back');
      await pressAll('Children', 'Add');
      for (const picture of ['monstera', 'french-press', 'armchair']) await press(`products/${picture}`, 'checkbox');
      await accept('OK (3)');
      await pressAll('New', 'Link', 'Category');
      await press('Kitchen (14)', 'radio');
      await accept('OK');
      await pressAll('Back', 'Back', 'Reorder');
      await moveDown('Kitchen');
      await press('Back');

      await press('Dimension', 'tab');
      await named(page, 'Height', 'textbox').fill('250');
      await press('Color', 'tab');
      await press('Palette 1');
      await pressAll('Back', 'Menu', 'Reorder');
      await moveDown('Block, Round and round');
      await pressAll('Back', 'Publish');

      await expect(async () => {
        expect(await shop.saved('lumeno_blocks')).toMatchObject([
          {
            blockType: 'bannerSlider',
            childHeight: 250,
            children: [
              { title: 'New', image: expect.stringContaining('french-press') },
              { title: 'Kitchen', linkType: 'category', linkId: '2', image: expect.stringContaining('monstera') },
              { title: 'New', image: expect.stringContaining('armchair') },
            ],
          },
          ofNewerApp,
        ]);
      }).toPass();
      await page.reload();
      const slider = page.getByRole('region', { name: 'Banner Slider, New' });
      await expect(slider.locator('img[src*="french-press"]').first()).toBeVisible();
      await expect(slider).toHaveCSS('height', '250px');
    });
  });
}
