import { isDeepStrictEqual } from 'node:util';
import type { Page } from '@playwright/test';
import { expect, test } from '../../../demo_shop/browserTest';
import { press } from '../../toolkit/gallery/finger';

test.use({
  // The viewport is high enough for all blocks, because those out of view aren't drawn.
  viewport: { width: 400, height: 16_000 },
  hasTouch: true,
  isMobile: true,
  // The test compares no pixels, and a low resolution is drawn faster.
  deviceScaleFactor: 0.25,
  contextOptions: { reducedMotion: 'reduce' },
});

/** The group of layouts that is already open when the chooser appears. */
const firstGroup = 'Banner Layout';

/** The text of each block, and the position and size of each element in it. */
const layoutOf = (page: Page) =>
  page.locator('.block-place').evaluateAll((blocks) =>
    blocks.map((block) => {
      const { left, top } = block.getBoundingClientRect();
      // Pictures and videos are left out, because they load at any time.
      const parts = block.querySelectorAll(':not(img, video, iframe, .network-image-placeholder, .video-box > p)');
      const places = [...parts].map((part) => {
        const place = part.getBoundingClientRect();
        return [place.left - left, place.top - top, place.width, place.height].map(Math.round).join(' ');
      });
      return [block.textContent, ...places];
    }),
  );

/** Waits until the blocks no longer change, since fonts may still be loading. */
async function settledLayout(page: Page) {
  let last: unknown;
  await expect(async () => {
    const before = last;
    last = await layoutOf(page);
    expect(isDeepStrictEqual(last, before)).toBe(true);
  }).toPass();
  return last;
}

for (const groups of [
  [firstGroup, 'Text Layout'],
  ['Category Layout'],
  ['Products Layout', 'Buttons'],
  ['Store Layout', 'Icons Layout'],
  ['Brand Layout'],
  ['Post Layout', 'Animated Text Layout', 'HTML Layout'],
  ['Video Layout', 'Google AdMob Layout', 'List Tile'],
]) {
  test(`all of ${groups.join(', ')} can be added, found again as it was, and opened`, async ({
    page,
    context,
    shop,
  }) => {
    await context.route(
      ({ hostname }) => hostname !== 'localhost',
      (route) => route.abort(),
    );
    await shop.save('lumeno_blocks', []);
    await page.goto('/');
    let added = 0;
    for (const group of groups) {
      for (let place = 0, count = 1; place < count; place++) {
        await press(page, 'Blocks');
        if (group !== firstGroup) await press(page, group);
        const layouts = page.locator('.reveal[data-open]').last().locator('.tile-control');
        count = await layouts.count();
        const layout = layouts.nth(place);
        const hasPresets = (await layout.getByRole('button').count()) > 0;
        await layout.click();
        if (hasPresets) await press(page, 'SELECT');
        await press(page, 'ADD');
        await expect(page.locator('.block-place')).toHaveCount(++added);
      }
    }

    const before = await settledLayout(page);
    await press(page, 'Publish');
    await expect.poll(() => shop.saved('lumeno_blocks')).toHaveLength(added);
    await page.reload();
    await expect.poll(() => layoutOf(page)).toEqual(before);

    for (const block of await page.locator('.block-place').all()) {
      // The keyboard opens the settings of the block itself, never those of a child.
      await block.getByRole('button').first().press('Enter');
      await expect(page.getByRole('tab', { name: 'Dimension' })).toHaveCount(1);
      await page.keyboard.press('Escape');
      await expect(page.getByRole('tab')).toHaveCount(0);
    }
    // Opening settings changes nothing, so there is nothing to publish.
    await expect(page.locator('.outlined-button', { hasText: 'Publish' })).toBeVisible();
  });
}
