import { expect, test } from '../../../../demo_shop/browserTest';
import { press } from '../../../toolkit/gallery/finger';

test.use({ viewport: { width: 400, height: 800 }, hasTouch: true });

test('films run without sound while they are seen, each kind in its own way', async ({ page, shop }) => {
  const image = `${shop.address}/pictures/films/new-vases.webm`;
  await shop.save('lumeno_blocks', [
    { blockType: 'videoList', childHeight: 300, children: [{ image }, { image: 'javascript:alert()' }] },
    { blockType: 'bannerList', childHeight: 900, children: [{}] },
    { blockType: 'videoListWithController', childHeight: 300, children: [{ image }] },
  ]);
  await page.goto('/');
  const films = page.locator('video');
  const look = () =>
    films.evaluateAll((all: HTMLVideoElement[]) =>
      all.map(({ currentTime, muted, loop, controls }) => ({ isRunning: currentTime > 0, muted, loop, controls })),
    );
  await expect.poll(look).toEqual([{ isRunning: true, muted: true, loop: true, controls: false }]);
  await expect(page.getByText('No video chosen yet')).toBeVisible();
  await page.getByRole('button', { name: 'Video List With Controller' }).scrollIntoViewIfNeeded();
  await expect.poll(look).toEqual([{ isRunning: true, muted: true, loop: false, controls: true }]);
});

test('a tap on a YouTube film opens its block, one step back leaves it, and another film is shown at once', async ({
  page,
  context,
  shop,
}) => {
  const asked: unknown[] = [];
  await context.route('https://www.youtube-nocookie.com/**', (route) => {
    const request = route.request();
    asked.push([new URL(request.url()).pathname, request.headers().referer]);
    return route.fulfill({ contentType: 'text/html', body: '<button style="position: fixed; inset: 0">Play</button>' });
  });
  await context.route('https://i.ytimg.com/**', (route) =>
    route.fulfill({ contentType: 'image/svg+xml', body: '<svg xmlns="http://www.w3.org/2000/svg"/>' }),
  );
  await shop.save('lumeno_blocks', [{ blockType: 'youTubeVideo', childHeight: 210, children: [{ image: 'a/b?c' }] }]);
  await page.goto('/');
  const film = page.locator('iframe').last();
  await expect(film.contentFrame().getByRole('button')).toBeAttached();
  expect(asked).toEqual([['/embed/a%2Fb%3Fc', page.url()]]);
  const { x, y } = (await film.boundingBox())!;
  await page.touchscreen.tap(x + 50, y + 50);
  for (const name of ['Untitled', 'YouTube Video ID']) await press(page, name);
  await page.getByRole('textbox').fill('other');
  await press(page, 'Save');
  await expect(film).toHaveAttribute('src', /\/embed\/other\?/);
  for (let step = 0; step < 2; step++) await page.goBack();
  await expect(page.getByRole('button', { name: 'Blocks', exact: true })).toBeVisible();

  await context.route('https://i.ytimg.com/**', (route) => route.abort());
  await page.reload();
  await expect(page.getByText('This video didn’t load')).toBeVisible();
  await expect(film).toBeHidden();
});
