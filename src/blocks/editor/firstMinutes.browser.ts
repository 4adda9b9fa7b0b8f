import { expect, test } from '../../../demo_shop/browserTest';
import { press, tapTarget, waitForTransition } from '../../toolkit/gallery/finger';

for (const [device, use, backs] of [
  ['a phone', { viewport: { width: 400, height: 800 }, hasTouch: true, isMobile: true }, 2],
  ['a desktop', { viewport: { width: 1280, height: 800 } }, 0],
] as const) {
  test.describe(`on ${device}`, () => {
    test.use(use);

    test('a banner gets another picture and a link, and is published, in at most ten taps', async ({ page, shop }) => {
      await page.goto('/');
      const button = (name: string) => page.getByRole('button', { name, exact: true }).last();
      for (const control of [
        tapTarget(page, 'Banner Slider'),
        button('Image'),
        page.getByRole('radio', { name: 'products/monstera' }),
        button('OK'),
        button('Link'),
        button('Cart'),
        ...Array(backs).fill(button('Back')),
        button('Publish'),
      ]) {
        await waitForTransition(page);
        await control.click();
      }
      await expect(page.getByText('Published')).toBeInViewport();
      await expect(async () => {
        const [slider] = (await shop.saved('lumeno_blocks')) as { children: object[] }[];
        expect(slider!.children[0]).toMatchObject({ image: expect.stringContaining('monstera'), linkType: 'cart' });
      }).toPass();
    });
  });
}

test('a text that is being typed stays open while it is published, and is kept when another block is tapped', async ({
  page,
  shop,
}) => {
  await shop.save('lumeno_blocks', [
    { blockType: 'buttonList', children: [{ title: 'Desk' }] },
    { blockType: 'buttonList', children: [{}] },
  ]);
  await page.setViewportSize({ width: 1280, height: 800 });
  await page.goto('/');
  await page.locator('.block-card').first().click();
  await waitForTransition(page);
  await press(page, 'Title');
  await page.getByRole('textbox', { name: 'Title' }).fill('Reading');
  await press(page, 'Publish');
  await expect(async () => {
    expect(await shop.saved('lumeno_blocks')).toMatchObject([{ children: [{ title: 'Reading' }] }, {}]);
  }).toPass();

  await page.getByRole('textbox', { name: 'Title' }).fill('Bedside');
  await page.locator('.block-card').last().click();
  await waitForTransition(page);
  await page.locator('.block-card').first().click();
  await expect(page.getByRole('button', { name: 'Title' })).toHaveAccessibleDescription('Bedside');
});

test('a strip shows the products of its new link as soon as it is published, and says so until then', async ({
  page,
  shop,
}) => {
  await shop.save('lumeno_blocks', [
    { blockType: 'productScroll', title: 'Ours', linkType: 'newArrivals', childHeight: 330 },
  ]);
  await page.setViewportSize({ width: 1280, height: 800 });
  await page.goto('/');
  const strip = tapTarget(page, 'Product Scroll, Ours');
  await expect(strip).toContainText('Mushroom Table Lamp');
  await strip.click();
  await waitForTransition(page);
  await press(page, 'Link');
  await press(page, 'WishList');
  const note = page.getByText('Publish to see what it will show');
  await expect(note).toBeVisible();
  await press(page, 'Publish');
  await expect(note).toBeHidden();
  await expect(strip).not.toContainText('Mushroom Table Lamp');
});

for (const [device, width] of [
  ['a phone', 400],
  ['a desktop', 1280],
] as const) {
  test(`on ${device} a tap on a picture opens that picture, and on a heading the title`, async ({ page, shop }) => {
    const titled = (title: string) => ({ title, image: `${shop.address}/pictures/products/${title}` });
    await shop.save('lumeno_blocks', [
      { blockType: 'bannerGrid', title: 'Ours', showTitle: true, children: ['monstera', 'armchair'].map(titled) },
    ]);
    await page.setViewportSize({ width, height: 800 });
    await page.goto('/');
    for (const place of [1, 0]) {
      await page.locator('.stacked-view:not([inert]) .block-card').nth(place).click();
      await waitForTransition(page);
      await expect(page.getByRole('button', { name: 'Title', exact: true })).toHaveAccessibleDescription(
        new RegExp(`^${['monstera', 'armchair'][place]}`),
      );
    }
    await page.locator('.stacked-view:not([inert]) .block-title').click();
    await expect(page.getByRole('textbox', { name: 'Title' })).toBeInViewport();
  });
}

test('in a wide window the phone stays where it is while settings open beside it, change and close', async ({
  page,
  shop,
}) => {
  const titled = (title: string) => ({ blockType: 'bannerGrid', title, showTitle: true, children: [{}, {}] });
  await shop.save('lumeno_blocks', [titled('Lamps'), titled('Vases')]);
  await page.setViewportSize({ width: 1280, height: 800 });
  await page.goto('/');
  const phone = page.locator('.previewed-page-phone');
  const settings = page.getByRole('region', { name: 'Layout' });
  const place = await phone.boundingBox();
  for (const title of ['Lamps', 'Vases']) {
    await tapTarget(page, `Banner Grid, ${title}`).click();
    await expect(settings).toContainText(title);
    await expect(phone.locator('[data-edited]')).toHaveText(new RegExp(title));
    expect(await phone.boundingBox()).toEqual(place);
  }
  await waitForTransition(page);
  await press(page, 'Back');
  await expect(settings).toBeHidden();
  await expect(phone.locator('[data-edited]')).toHaveCount(0);
  await tapTarget(page, 'Banner Grid, Vases').click();
  await press(page, 'Theme');
  await expect(settings).toBeHidden();
  // The navigation rail stays usable beside pages that fill the rest of the window.
  await press(page, 'Settings');
  await press(page, 'Sites');
  await expect(page.getByRole('main', { name: 'Sites' })).toBeVisible();
  await press(page, 'Home');
  await expect(page.locator('[data-opened]')).toHaveCount(0);
  expect(await phone.boundingBox()).toEqual(place);
});
