import { type ChildProcess, spawn } from 'node:child_process';
import { once } from 'node:events';
import { join } from 'node:path';
import { expect, test } from '../../demo_shop/browserTest';
import { inWindow } from '../../demo_shop/inWindow';
import { Firefox } from '../../scripts/firefox.mjs';
import { WebKit } from '../../scripts/webkit.mjs';
import { platformPathPrefixes } from '../model/site';

/** Also compares a button's text without its icon, because icons are letters of a font. */
const named = (name: string) => `[@aria-label="${name}" or normalize-space()="${name}" or text()="${name}"]`;
const button = (name: string) => `(//button${named(name)})[last()]`;
const card = (name: string) => `//*[contains(@class, "tap-target")][.//button[@aria-label="${name}"]]`;
const tab = (name: string) => `(//*[@role="tab"][.//text()="${name}"])[last()]`;
const row = (label: string) => `(//button[@aria-labelledby=//*[normalize-space()="${label}"]/@id])[last()]`;
const swatch = (color: string) => `//*[@role="option" or @role="radio" or self::button][@aria-label="${color}"]`;

/** Script that measures how many pixels the "Card" panel is from its place; null while the panel is animated. */
const panelOffset = `
  const panel = document.querySelector('[role=tabpanel][aria-label=Card]');
  if (!panel || panel.getAnimations().length > 0) return null;
  return Math.round(panel.getBoundingClientRect().x - panel.parentElement.getBoundingClientRect().x);
`;

/** Script that measures how many pixels the thumb is from the middle of its slider. */
const thumbOffset = `
  const slider = document.querySelector('[aria-label="Slider continuous"]');
  const middle = ({ x, width }) => x + width / 2;
  return Math.round(middle(slider.nextElementSibling.getBoundingClientRect()) - middle(slider.getBoundingClientRect()));
`;

const devices = [
  { width: 390, height: 844, hasTouch: true },
  { width: 1280, height: 800 },
];

for (const [Browser, device] of [WebKit, Firefox].flatMap((it) => devices.map((device) => [it, device] as const))) {
  const { width } = device;
  test(`in ${Browser.name}, ${width} wide, a block is added, filled, coloured, put in order and published, and the page loads again`, async ({
    baseURL,
    request,
  }) => {
    await inWindow(Browser, device, async (page) => {
      await page.goto(baseURL);
      await page.press(button('Blocks'));
      await page.press(button('ADD'));
      await page.press(card('Banner Grid, New'));
      await page.press(tab('Title'));
      await page.press('(//*[@role="tabpanel"]//input[@type="text"])[1]');
      // The press selects the new block's sample title, so typing replaces it.
      await page.type('Lamps');
      await page.press(tab('Padding'));
      await page.press('(//*[@role="tabpanel"]//input[@type="text"])[1]');
      await page.type('12');
      await page.press(tab('Color'));
      await page.press(row('Background Color'));
      await page.press(swatch('Teal'));
      await page.press(button('OK'));
      await page.press(button('Back'));
      if (width < 720) {
        await page.press(button('Menu'));
        await page.press(row('Reorder'));
      }
      await page.drag('//button[@aria-label="Move Banner Slider"]', 70);
      if (width < 720) await page.press(button('Back'));
      await page.press(button('Publish'));
      await page.find('//*[.="Published"]');
      // WebKit keeps the previous page in its page cache. That page must not block the next one.
      await page.goto(`${baseURL}/?again`);
      await page.find('//*[contains(@class, "tap-target")]');
    });
    const address = `/demo-shop${platformPathPrefixes.woocommerce}qvx_options&key=lumeno_blocks`;
    const blocks = await (await request.get(address)).json();
    expect(blocks[1].blockType).toBe('bannerSlider');
    expect(blocks.at(-1)).toMatchObject({
      title: 'Lamps',
      blockPadding: { right: 12 },
      backgroundColor: '0xff009688',
    });
  });
}

test('in WebKit the next page shows what was typed as the last one was left, each time', async ({ baseURL }) => {
  await inWindow(WebKit, { width: 390, height: 844 }, async (page) => {
    const block = (title: string) => `//*[contains(@class, "block-place")]//*[text()="${title}"]`;
    await page.goto(baseURL);
    let title = 'Shop by room';
    for (const next of ['One', 'Two', 'Three']) {
      await page.press(block(title));
      await page.press(tab('Title'));
      await page.press('(//*[@role="tabpanel"]//input[@type="text"])[1]');
      await page.run('document.activeElement.select()');
      await page.type(next);
      await page.goto(`${baseURL}/?${next}`);
      await page.find(block(next));
      title = next;
    }
  });
});

for (const device of devices) {
  test(`in Firefox, ${device.width} wide, a theme panel comes into its place, and a slider goes to where it is touched`, async ({
    baseURL,
  }) => {
    await inWindow(Firefox, device, async (page) => {
      await page.goto(baseURL);
      await page.press(button('Theme'));
      await page.press(button('Flex Theme'));
      await page.press(tab('Card'));
      await expect.poll(() => page.run(panelOffset)).toBe(0);
      await page.press(tab('Slider'));
      await page.press('//input[@aria-label="Slider continuous"]', 100);
      await expect.poll(() => page.run(thumbOffset)).toBe(100);
    });
  });
}

test('in WebKit a ready-made design is walked through, applied and taken back', async ({ baseURL }) => {
  await inWindow(WebKit, { width: 390, height: 844 }, async (page) => {
    const color = () =>
      page.run(`return getComputedStyle([...document.querySelectorAll('.app-bar')].at(-1)).backgroundColor`);
    await page.goto(baseURL);
    await page.press(button('Theme'));
    await page.find(button('Theme Templates'));
    const own = await color();
    await page.press(button('Theme Templates'));
    await page.press(card('Night market'));
    await page.press(button('Stalls'));
    await page.find('//*[.="Kitchen"]');
    await page.press(button('Apply'));
    await page.press(button('Yes'));
    await page.reach(button('Undo'));
    expect(await color()).not.toBe(own);
    await page.press(button('Undo'));
    await expect.poll(color).toBe(own);
  });
});

test('in WebKit the app’s tabs stand at the lower edge of a phone that is drawn smaller', async ({ baseURL }) => {
  await inWindow(WebKit, { width: 768, height: 1024 }, async (page) => {
    await page.goto(baseURL);
    await page.press(button('Settings'));
    await page.press(row('Settings'));
    await page.find('//*[contains(@class, "shop-app-lower-end")]');
    const room = () =>
      page.run(`
        const tabs = document.querySelector('.shop-app-lower-end');
        const lowerEdge = (element) => element.getBoundingClientRect().bottom;
        return Math.round(lowerEdge(tabs.closest('.previewed-page-phone')) - lowerEdge(tabs));
      `);
    await expect.poll(room).toBe(0);
  });
});

test('in WebKit a page whose code didn’t load while the host was away opens once the application is loaded anew', async () => {
  const env = { ...process.env, PORT: '0', DATA_DIR: test.info().outputPath('data') };
  let host: ChildProcess | undefined;
  const startHost = async () => {
    host = spawn(process.execPath, [join(process.env.TEST_BUILD!, 'host/main.js')], { env });
    const [said] = await once(host.stdout!, 'data');
    const [address] = String(said).match(/http:\S+/)!;
    // The next start has the same address.
    env.PORT = new URL(address).port;
    return address;
  };
  await inWindow(WebKit, { width: 390, height: 844 }, async (page) => {
    await page.goto(await startHost());
    await page.press(button('Settings'));
    // The application loads this script last, by itself. Failing later, it would mend the page's code along with its own.
    const isAllLoaded = `return performance.getEntriesByType('resource').some(({ name }) => /rest-.+js$/.test(name))`;
    await expect.poll(() => page.run(isAllLoaded)).toBe(true);
    host!.kill('SIGKILL');
    await page.press(row('Pages'));
    await page.find('//*[contains(text(), "host doesn’t answer")]');
    await startHost();
    await page.press(row('Pages'));
    await page.press(button('Load anew'));
    // The page that is about to go has the same buttons. Only the new one begins on Home.
    await page.find('//button[@aria-label="Home"][@aria-current]');
    await page.press(button('Settings'));
    await page.press(row('Pages'));
    await page.find('//h1[.="Pages"]');
  }).finally(() => host?.kill());
});
