import { isDeepStrictEqual } from 'node:util';
import type { Page } from '@playwright/test';
import { expect, test } from '../../../demo_shop/browserTest';
import { press } from '../../toolkit/gallery/finger';

test.use({
  // High enough for all blocks, in which nothing moves.
  viewport: { width: 400, height: 16_000 },
  hasTouch: true,
  isMobile: true,
  // Nobody looks at so large a picture, and a small one is drawn sooner.
  deviceScaleFactor: 0.25,
  contextOptions: { reducedMotion: 'reduce' },
});

/** Open from the start, above all others. */
const firstGroup = 'Banner Layout';

/** The text of each block, and the places of all that it consists of. */
const look = (page: Page) =>
  page.locator('.block-place').evaluateAll((blocks) =>
    blocks.map((block) => {
      const { left, top } = block.getBoundingClientRect();
      // Pictures and films come when they come.
      const parts = block.querySelectorAll(':not(img, video, iframe, .network-image-placeholder, .video-box > p)');
      const places = [...parts].map((part) => {
        const place = part.getBoundingClientRect();
        return [place.left - left, place.top - top, place.width, place.height].map(Math.round).join(' ');
      });
      return [block.textContent, ...places];
    }),
  );

/** How the blocks look once their fonts have come. */
async function settledLook(page: Page) {
  let last: unknown;
  await expect(async () => {
    const before = last;
    last = await look(page);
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

    const before = await settledLook(page);
    await press(page, 'Publish');
    await expect.poll(() => shop.saved('lumeno_blocks')).toHaveLength(added);
    await page.reload();
    await expect.poll(() => look(page)).toEqual(before);

    for (const block of await page.locator('.block-place').all()) {
      // Whoever has no finger opens the block itself, and not one of the things in it.
      await block.getByRole('button').first().press('Enter');
      await expect(page.getByRole('tab', { name: 'Dimension' })).toHaveCount(1);
      await page.keyboard.press('Escape');
      await expect(page.getByRole('tab')).toHaveCount(0);
    }
    // Who only looks has nothing to publish.
    await expect(page.locator('.outlined-button', { hasText: 'Publish' })).toBeVisible();
  });
}
