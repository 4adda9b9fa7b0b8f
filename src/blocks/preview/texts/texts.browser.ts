import type { Page } from '@playwright/test';
import { expect, test } from '../../../../demo_shop/browserTest';
import { press, tapTarget } from '../../../toolkit/gallery/finger';
import { textEffects } from './textEffects';

test.use({ viewport: { width: 400, height: 800 }, hasTouch: true });

const settings = (page: Page) => page.getByRole('main', { name: 'Child', exact: true });

/** The letters of an animated text that are visible at the moment. */
const written = (page: Page) =>
  page
    .locator('.animated-text-letters')
    .last()
    .evaluate((text) =>
      [...text.querySelectorAll(':scope > span')]
        .filter((letter) => letter.checkVisibility({ visibilityProperty: true }))
        .map((letter) => letter.textContent)
        .join(''),
    );

const animatedText = (blockSettings: object, ...texts: string[]) => ({
  blockType: 'animatedTextList',
  childHeight: 80,
  children: texts.map((description) => ({ description })),
  blockSettings,
});

test('a new animated text that is set to "Typewriter" is written within five seconds, at a speed that can be changed', async ({
  page,
  shop,
}) => {
  await shop.save('lumeno_blocks', []);
  await page.goto('/');
  await press(page, 'Add the first block');
  await press(page, 'Animated Text Layout');
  await press(page, 'ADD');
  await tapTarget(page, 'Animated Text, New').click();
  // A tap on a sample text asks for a text of the owner's own.
  await expect(page.getByRole('textbox', { name: 'Text' })).toHaveValue('Efficient Shopping Made Simple');
  for (let step = 0; step < 2; step++) await press(page, 'Back');
  await page.getByRole('tab', { name: 'Style' }).click();
  await press(page, 'Animated Text Settings');
  const choose = async (effect: string) => {
    await page.getByRole('button', { name: /Animation$/ }).click();
    await page.getByRole('menuitemradio', { name: `${effect} Animated Text` }).click();
  };
  const speed = page.getByRole('textbox', { name: 'Speed' });

  await choose('Typewriter');
  await expect(page.locator('.animated-text[data-step=enter]').last()).toHaveCSS('--time', '3000ms');
  await expect.poll(() => written(page), { intervals: [100] }).toBe('Efficient Shopping Made Simple');
  await expect(speed).toHaveValue('100');
  await choose('Flicker');
  await expect(speed).toHaveValue('1600');
  await speed.fill('700');
  await speed.press('Enter');
  await choose('Typer');
  await expect(speed).toHaveValue('700');
});

test('a text moves while it is seen, and stands complete after a tap and where less motion is asked for', async ({
  page,
  shop,
}) => {
  const slow = animatedText({ type: 'TypewriterAnimatedText', speed: 10_000 }, 'Sea 🇫🇮');
  await shop.save('lumeno_blocks', [slow, { blockType: 'bannerList', childHeight: 900, children: [{}] }]);
  await page.goto('/');
  const text = page.locator('.animated-text').last();
  const motions = () =>
    text.evaluate((it) => [...new Set(it.getAnimations({ subtree: true }).map(({ playState }) => playState))]);
  await expect.poll(motions).toEqual(['running']);
  await expect(text.getByText('Sea 🇫🇮').first()).toBeAttached();
  expect(await written(page)).toBe('S');
  await page.getByRole('button', { name: 'Banner List' }).press('End');
  await expect.poll(motions).toEqual(['paused']);

  await text.click();
  await press(page, 'Back');
  await page.getByRole('tab', { name: 'Style' }).click();
  await press(page, 'Animated Text Settings');
  await expect.poll(() => written(page)).toBe('S');
  await text.click();
  await expect.poll(() => written(page)).toBe('Sea 🇫🇮');

  await page.emulateMedia({ reducedMotion: 'reduce' });
  await page.reload();
  await expect.poll(() => written(page)).toBe('Sea 🇫🇮');
  expect(await motions()).toEqual([]);
});

test('texts take turns with every effect, and a tap right beside one opens its block', async ({ page, shop }) => {
  const quick = { speed: 10, autoplayDelay: 0, repeatForever: false, totalRepeatCount: 2 };
  const blocks = Object.keys(textEffects).map((type) => animatedText({ ...quick, type }, 'One', 'Two'));
  await shop.save(
    'lumeno_blocks',
    blocks.map((block) => ({ ...block, childHeight: 30, crossAxisSpacing: 12 })),
  );
  await page.goto('/');
  await expect(page.locator('.animated-text-letters')).toHaveText(blocks.map(() => 'Two'));

  const { x, y } = (await page.locator('.animated-text').first().boundingBox())!;
  await page.touchscreen.tap(x + 100, y - 6);
  await expect(page.getByRole('tab', { name: 'Style' })).toBeVisible();
});

test('HTML shows its words, runs nothing and stays in its place; its links lead outside', async ({
  page,
  context,
  shop,
  pageErrors,
}) => {
  const html = `
    <b>Open</b> <script>document.title = 'ran'</script> <img src="data:," onerror="document.title = 'ran'">
    <a href="javascript:document.title = 'ran'">Trap</a> <a href="/settings">Inside</a>
    <a href="https://shop.example/tea">Tea</a> <a href="tel:+3581234">Call</a>
    <table><tr>${'<td>unbreakable</td>'.repeat(20)}</tr></table>`;
  await context.route('https://shop.example/**', (route) => route.fulfill({ body: 'Tea' }));
  const fixed = '<div style="position: fixed; inset: 0; z-index: 9">Over all</div>';
  const map = '<p><iframe src="https://shop.example/map"></iframe></p>';
  const neighbour = { blockType: 'textList', title: 'Below', children: [{ description: 'Neighbour' }] };
  await shop.save('lumeno_blocks', [
    { blockType: 'htmlList', children: [{ description: html }, { description: fixed }, { description: map }] },
    neighbour,
  ]);
  await page.goto('/');
  await expect(page.getByText('Open')).toHaveCSS('font-weight', '700');

  await expect(page.getByText('The preview leaves out the page')).toBeVisible();

  const [opened] = await Promise.all([page.waitForEvent('popup'), page.getByRole('link', { name: 'Tea' }).click()]);
  expect(opened.url()).toBe('https://shop.example/tea');
  await expect(settings(page)).toBeHidden();
  await expect(page.getByRole('link', { name: 'Call' })).toHaveAttribute('href', 'tel:+3581234');
  await expect(page.getByRole('link', { name: /Trap|Inside/ })).toHaveCount(0);
  const isWider = ({ scrollWidth, clientWidth }: Element) => scrollWidth > clientWidth;
  expect(await page.locator('.blocks-canvas').evaluate(isWider)).toBe(false);

  // The block's HTML has an element with a fixed position, which must not cover its neighbour.
  await page.getByText('Neighbour').click();
  await expect(settings(page)).toContainText('Below');
  for (let step = 0; step < 2; step++) await press(page, 'Back');
  await page.getByText('Open').click();
  await expect(settings(page)).toContainText('HTML List');
  expect(await page.title()).not.toBe('ran');
  // Chromium reports an inline event handler as soon as it parses the HTML, before the handler is removed.
  for (const error of pageErrors.splice(0)) expect(error).toContain('inline event handler');
});

test('a newsletter as wide as a window fits on a phone', async ({ page, shop }) => {
  const picture = (width: number) => `<img src="${shop.address}/pictures/banners/new-vases.svg" width="${width}">`;
  const html = `
    <div style="width: 640px">
      <table width="600" style="width: 600px">
        <tr><td colspan="2">${picture(580)}</td></tr>
        <tr><td width="300">${picture(280)}</td><td width="300">${picture(280)} Vases</td></tr>
      </table>
    </div>`;
  await shop.save('lumeno_blocks', [{ blockType: 'htmlList', children: [{ description: html }] }]);
  await page.goto('/');
  await expect(page.getByText('Vases')).toBeInViewport({ ratio: 1 });
  const piece = page.locator('.html-piece');
  expect(await piece.evaluate(({ scrollWidth, clientWidth }) => scrollWidth - clientWidth)).toBe(0);
});
