import { expect, test } from '../../../../demo_shop/browserTest';
import { openSimulator, showApp } from '../simulator/simulatorSteps';

test.use({ viewport: { width: 400, height: 800 } });

const pictures = /\/assets\/[^/]+\.svg/;

test('pictures that come late have the color that their tile has by then, and each is fetched once', async ({
  page,
}) => {
  const fetched: string[] = [];
  page.on('request', (request) => pictures.test(request.url()) && fetched.push(request.url()));
  await page.route(pictures, () => {});
  await page.emulateMedia({ colorScheme: 'dark' });
  await openSimulator(page);
  const device = await showApp(page, 'Undraw');
  await device.locator('.tile-grid').evaluate((grid) => grid.scrollIntoView());
  await expect(device.getByRole('progressbar').first()).toBeInViewport();
  await page.emulateMedia({ colorScheme: 'light' });
  // Lets the pictures come that the route has held back.
  await page.unroute(pictures);

  /** For each visible tile: whether the picture has the colour of the tile's border, as it must in the light theme. */
  const colors = () =>
    device.locator('.tile-grid-tile > .surface:has(.recolored-svg)').evaluateAll((tiles) =>
      tiles.map((tile) => {
        const accents = tile.querySelectorAll('svg [fill="var(--accent)"], svg [stroke="var(--accent)"]');
        const { fill, stroke } = accents[0] ? getComputedStyle(accents[0]) : { fill: 'missing', stroke: '' };
        return [fill, stroke].includes(getComputedStyle(tile).borderTopColor);
      }),
    );
  await expect.poll(async () => (await colors()).length > 2 && !(await colors()).includes(false)).toBe(true);
  expect(new Set(fetched).size).toBe(fetched.length);
});

test('only the tiles in view have timers, and none has while another app is shown', async ({ page }) => {
  await page.addInitScript(() => {
    const timers = new Set<number>();
    const { setTimeout, clearTimeout } = window;
    // Only the timers of tiles wait between two and four seconds.
    const isOfTile = (wait = 0) => wait >= 2000 && wait < 4000;
    Object.assign(window, {
      tileTimers: timers,
      setTimeout: (act: () => void, wait?: number) => {
        const timer = setTimeout(() => {
          timers.delete(timer);
          act();
        }, wait);
        if (isOfTile(wait)) timers.add(timer);
        return timer;
      },
      clearTimeout: (timer: number) => {
        timers.delete(timer);
        clearTimeout(timer);
      },
    });
  });
  const timers = () => page.evaluate(() => (window as unknown as { tileTimers: Set<number> }).tileTimers.size);
  await openSimulator(page);
  const device = await showApp(page, 'Undraw');
  const scroller = device.locator('.illustrations-demo');
  for (const place of [3000, 20_000]) {
    await scroller.evaluate((element, top) => element.scrollTo({ top }), place);
    await expect.poll(timers).toBeGreaterThan(1);
    // No device shows more than seven rows of two tiles, but several times as many tiles are rendered.
    await expect.poll(timers).toBeLessThan(15);
  }
  await showApp(page, 'Login');
  await expect.poll(timers).toBe(0);
});

test('a picture that could not be read is shown as soon as it can be', async ({ page }) => {
  let isBroken = true;
  await page.route(pictures, (route) => (isBroken ? route.fulfill({ status: 503 }) : route.continue()));
  await openSimulator(page);
  const device = await showApp(page, 'Login');
  const problem = device.getByText('Could not load asset image!');
  await expect(problem).toBeVisible();
  isBroken = false;
  await expect(problem).toBeHidden();
  await expect(device.locator('.recolored-svg > svg')).toBeVisible();
});
