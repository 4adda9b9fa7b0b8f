import { expect, test } from '../../../../demo_shop/browserTest';
import { press, tapTarget } from '../../../toolkit/gallery/finger';

/** A sound file (WAV) with a second of silence. It stands for a video of which only the sound can be played. */
const sound = Buffer.concat([
  Buffer.from('UklGRmQfAABXQVZFZm10IBAAAAABAAEAQB8AAEAfAAABAAgAZGF0YUAfAAA=', 'base64'),
  Buffer.alloc(8000, 128),
]);

test.use({ viewport: { width: 400, height: 800 }, hasTouch: true });

test('videos run without sound while they are seen, each kind in its own way', async ({ page, shop }) => {
  const image = `${shop.address}/pictures/films/new-vases.webm`;
  await shop.save('lumeno_blocks', [
    { blockType: 'videoList', childHeight: 300, children: [{ image }, { image: 'javascript:alert()' }] },
    { blockType: 'bannerList', childHeight: 900, children: [{}] },
    { blockType: 'videoListWithController', childHeight: 300, children: [{ image }] },
  ]);
  await page.goto('/');
  const videos = page.locator('video');
  const playback = () =>
    videos.evaluateAll((all: HTMLVideoElement[]) =>
      all.map(({ currentTime, muted, loop, controls }) => ({ isRunning: currentTime > 0, muted, loop, controls })),
    );
  await expect.poll(playback).toEqual([{ isRunning: true, muted: true, loop: true, controls: false }]);
  await expect(page.getByText('This video didn’t load')).toBeVisible();
  await page.getByRole('button', { name: 'Video with controller' }).scrollIntoViewIfNeeded();
  await expect.poll(playback).toEqual([{ isRunning: true, muted: true, loop: false, controls: true }]);
});

test('a video that is lost, or of which only the sound can be played, says so until it is replaced', async ({
  page,
  context,
  shop,
}) => {
  const video = (name: string) => ({ image: `${shop.address}/pictures/films/${name}` });
  await context.route('**/from-a-phone.mov', (route) => route.fulfill({ contentType: 'audio/wav', body: sound }));
  await shop.save('lumeno_blocks', [
    { blockType: 'videoList', childHeight: 150, children: [video('lost.webm'), video('from-a-phone.mov')] },
  ]);
  await page.goto('/');
  await expect(page.getByText('this browser can’t play it')).toHaveCount(2);
  await tapTarget(page, 'Video List').first().click();
  await press(page, 'Video');
  await page.locator('.picker-square', { has: page.getByRole('radio', { name: 'new-vases.webm' }) }).click();
  await press(page, 'OK');
  await expect(page.locator('.video-box video').last()).toBeVisible();
});

test('a tap on a YouTube video opens its settings, the way back leads out of them, and another video is shown at once', async ({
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
  const video = page.locator('iframe').last();
  await expect(video.contentFrame().getByRole('button')).toBeAttached();
  expect(asked).toEqual([['/embed/a%2Fb%3Fc', page.url()]]);
  const { x, y } = (await video.boundingBox())!;
  await page.touchscreen.tap(x + 50, y + 50);
  await press(page, 'YouTube Video ID');
  const rename = async (id: string) => {
    await page.getByRole('textbox').fill(id);
    await press(page, 'Save');
  };
  await rename('https://youtu.be/other?t=3');
  await expect(page.getByText('only the ID of this video: other')).toBeVisible();
  await press(page, 'YouTube Video ID');
  await rename('other');
  await expect(video).toHaveAttribute('src', /\/embed\/other\?/);
  await expect(page.getByText('only the ID')).toHaveCount(0);
  for (let step = 0; step < 2; step++) await page.goBack();
  await expect(page.getByRole('button', { name: 'Blocks', exact: true })).toBeVisible();

  await context.route('https://i.ytimg.com/**', (route) => route.abort());
  await page.reload();
  await expect(page.getByText('This video didn’t load')).toBeVisible();
  await expect(video).toBeHidden();
});
