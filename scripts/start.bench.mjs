// Measures how fast the built application starts on a phone, with its host and the demo shop.
import { spawn } from 'node:child_process';
import { mkdirSync, mkdtempSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import http from 'node:http';
import { join } from 'node:path';
import { setTimeout as wait } from 'node:timers/promises';
import { chromium } from '@playwright/test';
import { build } from './build.mjs';
import { bytesLoaded } from './bytesLoaded.mjs';
import { installChromium, systemChromium } from './chromium.mjs';
import { root } from './install.mjs';
import { statistics } from './measure.mjs';
import { startHost } from './startHost.mjs';

const viewport = { width: 400, height: 800 };
const mobileNetwork = { offline: false, latency: 150, downloadThroughput: 1.6e6 / 8, uploadThroughput: 750e3 / 8 };

/** A script for the page: when the blocks in view are painted, it requests a picture whose address holds the time. */
const clock = (listener) => `
  const isInView = (element) => element.getBoundingClientRect().top < innerHeight;
  const look = () => {
    const places = [...document.querySelectorAll('.block-place')].filter(isInView);
    if (!places[0] || !places.every((place) => place.firstChild)) return requestAnimationFrame(look);
    const { port1, port2 } = new MessageChannel();
    port1.onmessage = () => (new Image().src = '${listener}/' + performance.now());
    port2.postMessage(null);
  };
  requestAnimationFrame(look);
`;

/** Builds the application with `clock` in its page, and starts its host. */
async function startApplication() {
  installChromium();
  mkdirSync(join(root, '.cache'), { recursive: true });
  const folder = mkdtempSync(join(root, '.cache/start-'));
  process.on('exit', () => rmSync(folder, { recursive: true, force: true }));
  await build(['production', 'host'], folder);

  let onPainted = () => {};
  const listener = http.createServer(({ url }, response) => {
    response.end();
    onPainted(Number(url.slice(1)));
  });
  await new Promise((done) => listener.listen(0, 'localhost', done));
  const page = join(folder, 'app/index.html');
  writeFileSync(join(folder, 'app/clock.js'), clock(`http://localhost:${listener.address().port}`));
  writeFileSync(page, readFileSync(page, 'utf8').replace('</body>', '<script src="/clock.js"></script></body>'));
  rmSync(`${page}.gz`);

  /** Calls `open`, which opens a page, and gives the time until the page's blocks are painted. */
  const timeOf = async (open) => {
    const time = new Promise((done) => (onPainted = done));
    await open();
    return time;
  };
  return { folder, timeOf, address: await startHost(folder) };
}
let application;
const started = () => (application ??= startApplication());

/** Times one start after another in the same browser. No debugger is attached, since that takes a third of the time. */
async function laterStart() {
  const { folder, address, timeOf } = await started();
  const browser = spawn(
    systemChromium(),
    [
      ...['--headless', '--no-first-run', '--disable-background-networking', '--remote-debugging-port=0'],
      ...(process.getuid?.() === 0 ? ['--no-sandbox'] : []),
      `--window-size=${viewport.width},${viewport.height}`,
      `--user-data-dir=${join(folder, 'profile')}`,
    ],
    { stdio: ['ignore', 'ignore', 'pipe'], detached: true },
  );
  // Ends the whole process group: Debian starts the browser from a shell script, and only the script would end.
  const end = () => process.kill(-browser.pid);
  process.prependListener('exit', end);
  const port = await new Promise((ready) => {
    browser.stderr.on('data', (text) => {
      const [, port] = /127\.0\.0\.1:(\d+)/.exec(text) ?? [];
      if (port) ready(port);
    });
  });
  const ask = (path, method) => fetch(`http://127.0.0.1:${port}/json/${path}`, { method });
  const times = [];
  for (let start = 0; start < 20; start++) {
    let tab;
    const time = await timeOf(async () => (tab = await (await ask(`new?${address}`, 'PUT')).json()));
    // Waits, since the application's work after the first picture would slow down the next start.
    await wait(1000);
    await ask(`close/${tab.id}`);
    times.push(time);
  }
  process.off('exit', end);
  end();
  const { median, low, high } = statistics(times.slice(3));
  return `${Math.round(median)} ms (${Math.round(low)} to ${Math.round(high)})`;
}

async function withPage(use) {
  const { address } = await started();
  const browser = await chromium.launch({ executablePath: systemChromium() });
  const context = await browser.newContext({ baseURL: address, viewport, hasTouch: true });
  try {
    return await use(await context.newPage());
  } finally {
    await browser.close();
  }
}

/** Imitates an old phone on a slow mobile network. Its browser's cache is empty, as after an update. */
async function startOnSlowPhone() {
  const { address, timeOf } = await started();
  const injectFaults = (faults) =>
    fetch(`${address}/demo-shop/faults`, { method: 'POST', body: JSON.stringify(faults) });
  const time = await withPage(async (page) => {
    await timeOf(() => page.goto('/'));
    const phone = await page.context().newCDPSession(page);
    await phone.send('Emulation.setCPUThrottlingRate', { rate: 4 });
    await phone.send('Network.emulateNetworkConditions', mobileNetwork);
    await injectFaults({ '*': 'slow' });
    const times = [];
    for (let start = 0; start < 5; start++) {
      await phone.send('Network.clearBrowserCache');
      times.push(await timeOf(() => page.goto('/')));
    }
    return statistics(times).median;
  });
  await injectFaults({});
  return `${(time / 1000).toFixed(1)} s`;
}

const sizes = async (page) =>
  Object.entries(await bytesLoaded(page))
    .map(([kind, size]) => `${kind} ${Math.round(size / 1000)} kB`)
    .join(', ');

const firstScreen = () =>
  withPage(async (page) => {
    const isDesign = (request) => request.postData()?.includes('design_app_details');
    await page.route('**/api/request', (route) => (isDesign(route.request()) ? undefined : route.continue()));
    await page.goto('/');
    await page.locator('.home-canvas').waitFor();
    await page.evaluate(() => document.fonts.ready);
    return sizes(page);
  });

const firstEditor = () =>
  withPage(async (page) => {
    await page.goto('/');
    await page.locator('.block-place .tap-target').first().click();
    await page.getByText('Select an image').waitFor();
    await page.evaluate(() => document.fonts.ready);
    return sizes(page);
  });

export default {
  'loaded until the first screen is seen, compressed': { figure: firstScreen, budget: '200 kB of script' },
  'loaded until a newcomer edits a block, compressed': { figure: firstEditor, budget: '300 kB in all' },
  'a later start, until the blocks are painted': { figure: laterStart, budget: '320 ms' },
  'the same on a slow phone after an update, with a shop that answers in 0.6 s': {
    figure: startOnSlowPhone,
    budget: '2.5 s',
  },
};
