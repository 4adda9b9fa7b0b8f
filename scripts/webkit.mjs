// Drives WebKit, which every browser on an iPhone is, by plain WebDriver: Debian has a driver for it, and no package is
// needed.
import { spawn, spawnSync } from 'node:child_process';
import { once } from 'node:events';
import { existsSync } from 'node:fs';
import { createServer } from 'node:net';
import { setTimeout as wait } from 'node:timers/promises';

const DRIVER = '/usr/bin/WebKitWebDriver';
const DISPLAY = '/usr/bin/Xvfb';
const PATIENCE = 20_000;
const architecture = process.arch === 'arm64' ? 'aarch64' : 'x86_64';
const browser = `/usr/lib/${architecture}-linux-gnu/webkit2gtk-4.1/MiniBrowser`;

export const hasWebKit = () => [DRIVER, DISPLAY, browser].every((file) => existsSync(file));

/** Installs Debian's packages where that can be done, and gives whether WebKit is there. Never fails, never waits for long. */
export function installWebKit() {
  if (hasWebKit()) return true;
  if (process.getuid?.() !== 0 || spawnSync('apt-get', ['--version']).status !== 0) return false;
  console.log('Installing WebKit for the browser tests …');
  const patience = ['Retries=1', 'http::Timeout=20', 'https::Timeout=20'].flatMap((it) => ['-o', `Acquire::${it}`]);
  const apt = (...args) =>
    spawnSync('apt-get', [...patience, '-qq', '-y', ...args], {
      env: { ...process.env, DEBIAN_FRONTEND: 'noninteractive' },
      stdio: 'ignore',
      timeout: 300_000,
    });
  apt('update');
  apt('install', '--no-install-recommends', 'webkit2gtk-driver', 'xvfb');
  return hasWebKit();
}

async function freePort() {
  const server = createServer().listen(0, '127.0.0.1');
  await once(server, 'listening');
  const { port } = server.address();
  await new Promise((closed) => server.close(closed));
  return port;
}

/** Gives what `look` finds as soon as it finds something. */
async function until(what, look) {
  for (const end = Date.now() + PATIENCE; ; await wait(50)) {
    let problem = '';
    const found = await look().catch(({ message }) => {
      problem = message;
    });
    if (found) return found;
    if (Date.now() > end) throw new Error(`Waited in vain for ${what}. ${problem}`);
  }
}

/** Runs in the page. */
const reach = `
  const [element] = arguments;
  element.scrollIntoView({ block: 'nearest', inline: 'nearest' });
  const { left, top, width, height } = element.getBoundingClientRect();
  const [x, y] = [Math.round(left + width / 2), Math.round(top + height / 2)];
  // Some follow the scrolling of a bar, and never end.
  const isMoved = document.getAnimations().some(({ effect, playState, timeline }) =>
    playState === 'running' && timeline === document.timeline && effect.target.contains(element));
  return [x, y, !isMoved && element.contains(document.elementFromPoint(x, y))];
`;

/** A window of WebKit. What is looked for is waited for. */
export class WebKit {
  /** In pixels of the page. */
  static async open({ width, height }) {
    const screen = ['-displayfd', '3', '-nolisten', 'tcp', '-screen', '0', '1600x1200x24'];
    const display = spawn(DISPLAY, screen, { stdio: ['ignore', 'ignore', 'ignore', 'pipe'] });
    const page = new WebKit(display);
    try {
      const [number] = await once(display.stdio[3], 'data', { signal: AbortSignal.timeout(PATIENCE) });
      await page.start(`:${String(number).trim()}`);
      await page.ask('/window/rect', { width, height });
      return page;
    } catch (error) {
      await page.close();
      throw error;
    }
  }

  constructor(display) {
    this.display = display;
    process.once('exit', () => this.kill());
  }

  async start(display) {
    const port = await freePort();
    const env = { ...process.env, DISPLAY: display };
    this.driver = spawn(DRIVER, [`--port=${port}`], { env, stdio: 'ignore' });
    this.address = `http://127.0.0.1:${port}`;
    // Its own bars would make the window wider than a phone.
    const options = { binary: browser, args: ['--automation', '--full-screen'] };
    const { sessionId } = await until('a window of WebKit', () =>
      this.ask('/session', { capabilities: { alwaysMatch: { 'webkitgtk:browserOptions': options } } }),
    );
    this.address += `/session/${sessionId}`;
  }

  async ask(path, body = {}, method = 'POST') {
    const answer = await fetch(this.address + path, {
      method,
      body: method === 'POST' ? JSON.stringify(body) : undefined,
      signal: AbortSignal.timeout(2 * PATIENCE),
    });
    const { value } = await answer.json();
    if (value?.error) throw new Error(`${value.error}: ${value.message}`);
    return value;
  }

  goto(url) {
    return this.ask('/url', { url });
  }

  /** The body of a function in the page. */
  run(script, ...args) {
    return this.ask('/execute/sync', { script, args });
  }

  find(xpath) {
    return until(xpath, () => this.ask('/element', { using: 'xpath', value: xpath }));
  }

  /** Where it rests and nothing covers it, as a person does. Gives the point in its middle. */
  async reach(xpath) {
    let place = '';
    return until(`${xpath} to be touched`, async () => {
      const element = await this.ask('/element', { using: 'xpath', value: xpath });
      const [x, y, isFree] = await this.run(reach, element);
      const rests = place === `${x} ${y}`;
      place = `${x} ${y}`;
      return rests && isFree && { x, y };
    });
  }

  press(xpath) {
    return this.drag(xpath, 0);
  }

  /** Down by so many pixels, in steps as a hand does. */
  async drag(xpath, way) {
    const { x, y } = await this.reach(xpath);
    const steps = way === 0 ? [] : [0.1, 0.3, 0.5, 0.7, 0.9, 1, 1];
    await this.act({
      type: 'pointer',
      actions: [
        { type: 'pointerMove', x, y, duration: 0 },
        { type: 'pointerDown', button: 0 },
        ...steps.map((share) => ({ type: 'pointerMove', x, y: Math.round(y + share * way), duration: 50 })),
        { type: 'pointerUp', button: 0 },
      ],
    });
  }

  /** Turns the wheel over it, by so many pixels to the right and down. */
  async wheel(xpath, deltaX, deltaY) {
    const { x, y } = await this.reach(xpath);
    // The driver takes each turn for one more of the turn before.
    await this.ask('/actions', undefined, 'DELETE');
    await this.act({ type: 'wheel', actions: [{ type: 'scroll', x, y, deltaX, deltaY, duration: 0 }] });
  }

  /** Into what has the focus. */
  type(text) {
    const actions = [...text].flatMap((value) => [
      { type: 'keyDown', value },
      { type: 'keyUp', value },
    ]);
    return this.act({ type: 'key', actions });
  }

  act(actions) {
    return this.ask('/actions', { actions: [{ id: actions.type, ...actions }] });
  }

  async screenshot() {
    return Buffer.from(await this.ask('/screenshot', undefined, 'GET'), 'base64');
  }

  async close() {
    await this.ask('', undefined, 'DELETE').catch(() => {});
    this.kill();
  }

  /** The browser ends when its display does. */
  kill() {
    this.driver?.kill();
    this.display.kill();
  }
}
