import { expect, test } from '../../../demo_shop/browserTest';
import { press } from '../../toolkit/gallery/finger';
import { deleteEntry } from '../ownerSteps';

test.use({ viewport: { width: 400, height: 800 }, hasTouch: true });

test('phones are drawn once their list rests, go when they are far away, and nothing runs in them', async ({
  page,
  shop,
}) => {
  const image = `${shop.address}/pictures/films/new-vases.webm`;
  const pictures = [{ image: `${shop.address}/pictures/banners/new-vases.svg` }, {}];
  const blocks = [
    { blockType: 'bannerSlider', childHeight: 200, children: pictures },
    { blockType: 'animatedTextList', childHeight: 100, children: [{ description: 'Made by hand' }] },
    { blockType: 'videoList', childHeight: 200, children: [{ image }] },
    { blockType: 'htmlList', childHeight: 200, children: [{ description: `<video src="${image}"></video>Care` }] },
  ];
  await shop.save(
    'qvx_my_blocks',
    Array.from({ length: 40 }, (_, index) => ({ name: `Page ${index}`, description: '', blocks })),
  );
  const films: string[] = [];
  page.on('request', (request) => /\.webm/.test(request.url()) && films.push(request.url()));
  await page.goto('/');
  await press(page, 'Menu');
  await press(page, 'My Templates');

  const phone = (name: string) =>
    page
      .getByRole('listitem')
      .filter({ has: page.getByRole('button', { name, exact: true }) })
      .locator('.device-screen');
  const drawn = page.locator('.device-screen .page');
  await expect(phone('Page 0').getByText('Care')).toBeVisible();
  await expect(phone('Page 0').getByText('Made by hand').last()).toBeVisible();
  await expect(phone('Page 39')).toHaveText('Page 39');
  const running = await phone('Page 0').evaluate((it) => it.getAnimations({ subtree: true }).length);
  expect([running, films]).toEqual([0, []]);

  const list = page.locator('.page-body', { has: page.locator('.device-screen') }).first();
  const newPhones = await list.evaluate(async (it) => {
    const before = new Set(it.querySelectorAll('.device-screen:has(.page)'));
    let others = 0;
    while (it.scrollTop + it.clientHeight < it.scrollHeight - 1) {
      it.scrollTop += 100;
      await new Promise(requestAnimationFrame);
      others += [...it.querySelectorAll('.device-screen:has(.page)')].filter((phone) => !before.has(phone)).length;
    }
    return others;
  });
  expect(newPhones).toBe(0);
  await expect(phone('Page 39').getByText('Care')).toBeVisible();
  await expect(phone('Page 0')).toHaveText('Page 0');
  expect(await drawn.count()).toBeLessThan(10);

  await deleteEntry(page, 'Page 39');
  await press(page, 'Yes');
  const edges = async () => {
    const message = (await page.locator('.toast').boundingBox())!;
    return (await page.getByRole('button', { name: 'Save' }).boundingBox())!.y - message.y - message.height;
  };
  await expect.poll(edges, 'a message lies above the bar of its page, not of one on a phone').toBeLessThan(30);
});
