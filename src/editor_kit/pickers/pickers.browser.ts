import type { Page } from '@playwright/test';
import { expect, test } from '../../../demo_shop/browserTest';
import { press, tapTarget } from '../../toolkit/gallery/finger';

// At this width, three pictures stand side by side. The arrow keys below rely on that.
test.use({ viewport: { width: 400, height: 800 } });

const blocks = [{ blockType: 'bannerSlider', title: 'Spring', children: [{}] }];
async function openPictures(page: Page) {
  await page.goto('/');
  await tapTarget(page, 'Banner Slider, Spring').click();
}
const banner = (page: Page, picture: string) => page.locator(`.carousel img[src$="${picture}"]`).last();

test('among pictures the arrow keys go where they point, and Enter takes the one they reach', async ({
  page,
  shop,
}) => {
  await shop.save('lumeno_blocks', blocks);
  await openPictures(page);
  await page.getByRole('radio', { name: 'products/mushroom-lamp' }).focus();
  for (const key of ['ArrowDown', 'ArrowRight', 'Enter']) await page.keyboard.press(key);
  await expect(banner(page, 'french-press.svg')).toBeVisible();
});

test('what is chosen is in view, however far down it stands', async ({ page, shop }) => {
  const pages = Array.from({ length: 300 }, (_, index) => ({ id: index + 1, title: `Page ${index + 1}` }));
  await shop.save('qvx_pages', pages);
  const picture = `${shop.address}/pictures/products/speckled-mug.svg`;
  const linked = [{ image: picture, linkType: 'appPage', linkId: '280' }];
  await shop.save('lumeno_blocks', [{ blockType: 'bannerSlider', title: 'Spring', children: linked }]);
  await openPictures(page);
  await press(page, 'Link');
  await press(page, 'App Page');
  const chosen = page.getByRole('radio', { name: 'Page 280', exact: true });
  await expect(chosen).toBeChecked();
  await expect(page.getByText('Page 280', { exact: true }).last()).toBeInViewport({ ratio: 1 });
});

test('on the way to tags and categories nothing is asked for twice, until the owner has left the window', async ({
  page,
  shop,
}) => {
  const linked = [
    { image: `${shop.address}/pictures/products/speckled-mug.svg`, linkType: 'product_tag', linkId: '1' },
  ];
  await shop.save('lumeno_blocks', [{ blockType: 'bannerSlider', title: 'Spring', children: linked }]);
  const asked: string[] = [];
  page.on('request', (request) => {
    const [operation] = /taxonomy$|design_app_details$/.exec(request.postDataJSON()?.address) ?? [];
    if (operation) asked.push(operation);
  });
  await openPictures(page);
  await press(page, 'Link');
  const look = async (list: string) => {
    await press(page, list);
    await expect(page.getByRole('radio').first()).toBeVisible();
    await press(page, 'Back');
  };
  for (const list of ['Product Tag', 'Category', 'Product Tag', 'Category']) await look(list);
  expect(asked).toEqual(['design_app_details', 'taxonomy']);
  await page.evaluate(() => dispatchEvent(new Event('blur')));
  await look('Category');
  await expect.poll(() => asked).toEqual(['design_app_details', 'taxonomy', 'design_app_details']);
});

test.describe('on OpenCart', () => {
  test.use({ platform: 'opencart' });

  test('a picture is found in a folder inside a folder, and kept on the way back', async ({ page, shop }) => {
    await shop.save('lumeno_blocks', blocks);
    await openPictures(page);
    for (const name of ['catalog', 'demo']) await press(page, name);
    await page.getByLabel('Search in catalog/demo').fill('mug');
    await expect(page.getByRole('radio')).toHaveCount(1);
    await page.locator('.picker-square', { has: page.getByRole('radio') }).click();
    await expect(banner(page, '/pictures/products/speckled-mug.svg')).toBeAttached();
    for (const name of ['Back', 'demo']) await press(page, name);
    await expect(page.getByRole('radio', { name: 'speckled-mug.svg' })).toBeChecked();
    for (let level = 0; level < 3; level++) await press(page, 'Back');
    await expect(banner(page, `${shop.address}/pictures/products/speckled-mug.svg`)).toBeVisible();
  });
});

test.describe('on Odoo', () => {
  test.use({ platform: 'odoo' });

  test('the address of a picture is typed at once, since the shop lists none', async ({ page, shop }) => {
    await shop.save('lumeno_blocks', blocks);
    await openPictures(page);
    await page.getByRole('textbox', { name: 'Address' }).fill(`${shop.address}/pictures/products/speckled-mug.svg`);
    await press(page, 'Save');
    await expect(banner(page, '/pictures/products/speckled-mug.svg')).toBeVisible();
  });
});
