import type { Locator, Page } from '@playwright/test';
import { expect, type TestShop, test } from '../../../demo_shop/browserTest';

test.use({ viewport: { width: 400, height: 800 }, hasTouch: true, isMobile: true });

test('the slide that is edited is the one that is seen, and its link is found and called by its name', async ({
  page,
}) => {
  await page.goto('/');
  await page.getByRole('region', { name: /^Banner Slider/ }).tap();
  await page.getByRole('button', { name: 'Back' }).tap();
  await page.getByRole('button', { name: 'Children' }).tap();
  await page.getByRole('button', { name: 'Untitled', exact: true }).nth(1).tap();
  const preview = page
    .locator('.page')
    .last()
    .getByRole('region', { name: /^Banner Slider/ });
  await expect(preview.locator('.swiper-slide-active')).toHaveAttribute('aria-label', '2 of 3');
  await expect(preview).toHaveAttribute('style', /--position: 1;/);

  await page.getByRole('button', { name: 'Link', exact: true }).tap();
  await page.getByRole('button', { name: 'Product', exact: true }).tap();
  const first = page.getByRole('radio', { name: 'Mushroom Table Lamp' });
  const other = page.getByRole('radio', { name: 'Enamel Casserole' });
  await other.scrollIntoViewIfNeeded();
  await expect(first).not.toBeInViewport();
  await page.getByRole('searchbox').last().fill('lamp');
  await expect(other).toBeHidden();
  await expect(first).toBeInViewport();
  await page.getByRole('radio', { name: 'Brass Desk Lamp' }).tap();
  await page.getByRole('button', { name: 'OK', exact: true }).last().tap();
  await expect(page.getByText('Product: Brass Desk Lamp')).toBeVisible();
});

test('a headline is in view while it is typed, also after a tap on the last of many pictures', async ({
  page,
  shop,
}) => {
  const children = Array.from({ length: 8 }, () => ({ image: `${shop.address}/pictures/banners/new-vases.svg` }));
  await shop.save('lumeno_blocks', [{ blockType: 'bannerGrid', title: 'Ideas', showTitle: true, children }]);
  await page.goto('/');
  await page.locator('.block-card').last().tap();
  const preview = page.locator('.page').last().locator('.previewed-page-phone');
  await expect(preview.locator('.block-card').last()).toBeInViewport();
  await page.getByText('Headline', { exact: true }).tap();
  await page.getByRole('textbox', { name: 'Title' }).fill('Better ideas');
  await expect(preview.getByText('Better ideas')).toBeInViewport();
});

test('the phone’s Back leaves no mark on a block whose title was typed', async ({ page }) => {
  await page.goto('/');
  await page.getByText('Shop by room').tap();
  await expect(page.getByRole('tab', { name: 'Title' })).toBeVisible();
  await expect(page.locator('[data-focus-visible]')).toHaveCount(0);
  await page.getByRole('tab', { name: 'Title' }).tap();
  await page.getByRole('textbox', { name: 'Title' }).tap();
  await page.keyboard.type('!');
  await page.goBack();
  await expect(page.getByRole('tab', { name: 'Title' })).toHaveCount(0);
  await expect(page.locator('[data-focus-visible]')).toHaveCount(0);
});

test('nor does Enter, which closes the page of a text', async ({ page }) => {
  await page.goto('/');
  await page.getByRole('region', { name: /^Banner Slider/ }).tap();
  await page.getByRole('button', { name: 'Title', exact: true }).tap();
  await page.keyboard.type('Spring');
  await page.keyboard.press('Enter');
  await expect(page.getByText('Spring', { exact: true })).toBeVisible();
  await expect(page.locator('[data-focus-visible]')).toHaveCount(0);
});

test('on the narrowest phone dialogs stand in the middle and show all their buttons', async ({ page }) => {
  await page.setViewportSize({ width: 320, height: 568 });
  const tap = (name: string | RegExp) => page.getByRole('button', { name }).last().tap();
  const whole = (name: string) =>
    expect(page.getByRole('dialog').getByRole('button', { name })).toBeInViewport({ ratio: 1 });
  await page.goto('/');
  await page.getByText('Shop by room').tap();
  await page.getByRole('tab', { name: 'Color' }).tap();
  await tap('Background Color');
  await whole('Paste');
  await tap('Cancel');
  await page.getByRole('tab', { name: 'Title' }).tap();
  await page.getByRole('switch', { name: 'Flash Sale' }).tap();
  await tap(/^End Date: .*20/);
  await whole('Next month');
  await tap('Cancel');
  await tap('Delete');
  const { x, width } = (await page.getByRole('dialog', { name: 'Delete Block.' }).boundingBox())!;
  expect(x + width / 2).toBeCloseTo(160);
});

test('a field that gets the focus right after its tab was chosen leaves the tab where it belongs', async ({ page }) => {
  await page.goto('/');
  await page.getByText('Shop by room').tap();
  for (const tab of ['Dimension', 'Margin', 'Padding']) {
    const panel = page.getByRole('tabpanel', { name: tab });
    await page.getByRole('tab', { name: tab }).tap();
    await panel.getByRole('textbox').first().focus();
    await expect(panel).toBeInViewport({ ratio: 0.999 });
  }
  const last = page.getByRole('slider', { name: 'Bottom' });
  await expect(last, 'all four sides are seen at once').toBeInViewport({ ratio: 1 });
});

test('of a block that is higher than the view, the edge that is moved is seen', async ({ page }) => {
  await page.goto('/');
  await page.getByText('New this month').tap();
  await page.getByRole('tab', { name: 'Padding' }).tap();
  const preview = page.locator('.previewed-page-phone').last();
  const [title, price] = [preview.getByText('New this month'), preview.getByText('$18.00')];
  await expect(price).not.toBeInViewport();
  await page.getByRole('textbox', { name: 'Bottom' }).fill('20');
  await expect(price).toBeInViewport();
  await expect(title).not.toBeInViewport();
  await page.getByRole('textbox', { name: 'Top' }).fill('20');
  await expect(title).toBeInViewport();
});

test('a new child is shown in the block and, clear of the button that adds it, in the list', async ({ page, shop }) => {
  const children = Array.from({ length: 12 }, (_, index) => ({ title: `Item ${index}` }));
  await shop.save('lumeno_blocks', [{ blockType: 'listTile', title: 'Service', children }]);
  await page.goto('/');
  await page.getByText('Item 1', { exact: true }).tap();
  await page.getByRole('button', { name: 'Back' }).tap();
  await page.getByRole('button', { name: 'Children', exact: true }).tap();
  const add = page.getByRole('button', { name: 'Add', exact: true }).last();
  await add.tap();
  const [shown, listed] = [page.locator('.previewed-page-phone'), page.locator('.previewed-page-rows')].map((place) =>
    place.last().getByText('Contact Us', { exact: true }),
  );
  await expect(shown!).toBeInViewport({ ratio: 1 });
  await expect(listed!).toBeInViewport({ ratio: 1 });
  const top = async (it: Locator) => (await it.boundingBox())!.y;
  await expect.poll(async () => (await top(add)) - (await top(listed!))).toBeGreaterThan(0);
  await shown!.tap();
  await expect(page.getByRole('main', { name: 'Child', exact: true })).toBeVisible();
});

async function openTitleOfSale(page: Page, shop: TestShop) {
  const title = { title: 'Spring', showTitle: true, headerAlign: 'top_left' };
  const sale = { flashSale: true, saleEndDate: '2040-01-31T18:30:00.000' };
  await shop.save('lumeno_blocks', [{ blockType: 'bannerList', ...title, ...sale, children: [{}] }]);
  await page.goto('/');
  await page.getByText('Spring').tap();
  await page.getByRole('tab', { name: 'Title' }).tap();
}

test.describe('for an owner in Iran', () => {
  test.use({ locale: 'fa-IR' });

  test('a sale ends on a day of the calendar in which it is stored, and arrow keys go as the days stand', async ({
    page,
    shop,
  }) => {
    await openTitleOfSale(page, shop);
    await page.getByRole('button', { name: 'End Date: 31 ژانویه 2040' }).tap();
    await page.getByRole('button', { name: '31 ژانویهٔ 2040' }).press('ArrowLeft');
    await page.keyboard.press('Enter');
    await page.getByRole('button', { name: 'OK', exact: true }).tap();
    await expect(page.getByRole('button', { name: 'End Date: 30 ژانویه 2040' })).toBeVisible();
  });
});

test.describe('for an owner in Taiwan', () => {
  test.use({ locale: 'zh-TW' });

  test('the chosen day is read out in the characters that are used there', async ({ page, shop }) => {
    await openTitleOfSale(page, shop);
    await page.getByRole('button', { name: 'End Date: 31 1月 2040' }).tap();
    await expect(page.getByRole('button', { name: /^已選取 2040年1月31日/ })).toBeVisible();
  });
});

test.describe('for an owner in Morocco', () => {
  test.use({ locale: 'ar-MA' });

  test('the hours of a day are counted to 24, as everywhere there', async ({ page, shop }) => {
    await openTitleOfSale(page, shop);
    await expect(page.getByRole('button', { name: 'End Date: 18:30' })).toBeVisible();
  });
});
