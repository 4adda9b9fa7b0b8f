import { once } from 'node:events';
import { createServer } from 'node:http';
import type { AddressInfo } from 'node:net';
import { expect, test } from '../../demo_shop/browserTest';
import { inWindow } from '../../demo_shop/inWindow';
import { bytesLoaded } from '../../scripts/bytesLoaded.mjs';
import { WebKit } from '../../scripts/webkit.mjs';

for (const [window, viewport, places] of [
  [
    'narrow',
    { width: 400, height: 800 },
    { '.frame-bar': '.app-bar', '.frame-phone': '.home-canvas', '.frame-navigation': '.navigation-bar' },
  ],
  [
    'wide',
    { width: 1280, height: 800 },
    {
      '.frame-bar': '.app-bar',
      '.frame-phone': '.previewed-page-phone',
      '.frame-navigation': '.navigation-rail',
      '.frame-side': '.page-side',
    },
  ],
] as const) {
  test.describe(`in a ${window} window`, () => {
    test.use({ viewport });

    test('something stands before the script has come, in the colours that the owner saw last, where the application will stand', async ({
      page,
      shop,
    }) => {
      const colorOf = (part: string) =>
        page
          .locator(part)
          .first()
          .evaluate((element) => getComputedStyle(element).backgroundColor);
      await page.emulateMedia({ colorScheme: 'dark' });
      await page.goto('/');
      await expect(page.locator('.home-canvas .tap-target').first()).toBeVisible();
      const color = await colorOf('.app-bar');
      await shop.injectFaults({ design_app_details: 'silent' });
      await page.route('**/*.js', () => {});
      await page.goto('/', { waitUntil: 'commit' });
      expect(await colorOf('.frame-bar')).toBe(color);
      const boxes = await Promise.all(Object.keys(places).map((part) => page.locator(part).boundingBox()));
      // Lets the scripts load that the route has held back.
      await page.unroute('**/*.js');
      for (const [index, part] of Object.values(places).entries()) {
        const { x, y, width, height } = (await page.locator(part).first().boundingBox())!;
        for (const [key, value] of Object.entries({ x, y, width, height })) {
          expect(boxes[index]![key as 'x'], `${key} of ${part}`).toBeCloseTo(value, 0);
        }
      }
    });
  });
}

test('the first screen needs little script, whatever the application can do', async ({ page, shop }) => {
  await shop.injectFaults({ design_app_details: 'silent' });
  await page.goto('/');
  await expect(page.locator('.home-canvas')).toBeVisible();
  expect((await bytesLoaded(page)).script).toBeLessThan(200_000);
});

test('a newcomer edits the first block with little more, and without what comes a moment later', async ({ page }) => {
  await page.route(/assets\/(rest|style|MovingPages|editor-0)-/, () => {});
  await page.goto('/');
  await page.locator('.block-place .tap-target').first().click();
  await expect(page.getByText('Select an image')).toBeVisible();
  const { script, style, fonts, data } = await bytesLoaded(page);
  expect(script + style + fonts + data).toBeLessThan(330_000);
});

test('a later start asks for the design once, while its script is still on its way', async ({ page, shop }) => {
  const block = page.locator('.home-canvas .tap-target').first();
  await page.goto('/');
  await expect(block).toBeVisible();
  const asked: string[] = [];
  page.on('request', (request) => {
    if (request.postData()?.match(`${shop.address}/.*design_app_details`)) asked.push(request.url());
  });
  await page.route('**/*.js', () => {});
  await page.reload({ waitUntil: 'commit' });
  await expect.poll(() => asked).toHaveLength(1);
  await page.unroute('**/*.js');
  await expect(block).toBeVisible();
  expect(asked).toHaveLength(1);
});

test('in WebKit the application starts after a reload, though the host was away when its scripts should have come', async ({
  baseURL,
}) => {
  let isAway = true;
  const host = createServer(async ({ url }, response) => {
    if (isAway && url!.endsWith('.js')) return response.destroy();
    const answer = await fetch(baseURL + url!);
    response.writeHead(answer.status, { 'content-type': answer.headers.get('content-type') ?? '' });
    response.end(Buffer.from(await answer.arrayBuffer()));
  }).listen(0);
  await once(host, 'listening');
  await inWindow(WebKit, { width: 390, height: 844 }, async (page) => {
    await page.goto(`http://localhost:${(host.address() as AddressInfo).port}`);
    isAway = false;
    await expect(async () => {
      await page.run('location.reload()');
      // Only files pass, so the application has no data to start with.
      await page.find('//*[text()="The application can’t start"]');
    }).toPass();
  }).finally(() => host.close());
});
