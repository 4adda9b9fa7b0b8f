// Drives WebKit, the engine of every browser on an iPhone, through the WebDriver program that Debian has for it.
import { spawn } from 'node:child_process';
import { once } from 'node:events';
import { existsSync } from 'node:fs';
import { createServer } from 'node:net';
import { DrivenWindow, PATIENCE, until } from './DrivenWindow.mjs';

const DRIVER = '/usr/bin/WebKitWebDriver';
const DISPLAY = '/usr/bin/Xvfb';
const architecture = process.arch === 'arm64' ? 'aarch64' : 'x86_64';
const browser = `/usr/lib/${architecture}-linux-gnu/webkit2gtk-4.1/MiniBrowser`;

async function freePort() {
  const server = createServer().listen(0, '127.0.0.1');
  await once(server, 'listening');
  const { port } = server.address();
  await new Promise((closed) => server.close(closed));
  return port;
}

const requests = {
  NewSession: ['POST', '/session'],
  DeleteSession: ['DELETE', ''],
  SetWindowRect: ['POST', '/window/rect'],
  Navigate: ['POST', '/url'],
  FindElement: ['POST', '/element'],
  ExecuteScript: ['POST', '/execute/sync'],
  PerformActions: ['POST', '/actions'],
  ReleaseActions: ['DELETE', '/actions'],
  TakeScreenshot: ['GET', '/screenshot'],
};

export class WebKit extends DrivenWindow {
  static isInstalled = () => [DRIVER, DISPLAY, browser].every((file) => existsSync(file));

  async start({ width, height }) {
    const screen = ['-displayfd', '3', '-nolisten', 'tcp', '-screen', '0', '1600x1200x24'];
    this.display = spawn(DISPLAY, screen, { stdio: ['ignore', 'ignore', 'ignore', 'pipe'] });
    const [display] = await once(this.display.stdio[3], 'data', { signal: AbortSignal.timeout(PATIENCE) });
    const port = await freePort();
    const env = { ...process.env, DISPLAY: `:${String(display).trim()}` };
    this.driver = spawn(DRIVER, [`--port=${port}`], { env, stdio: 'ignore' });
    this.address = `http://127.0.0.1:${port}`;
    // Full screen, since the browser's own toolbars would make the window wider than a phone.
    const options = { binary: browser, args: ['--automation', '--full-screen'] };
    const { sessionId } = await until('a window of WebKit', () =>
      this.ask('NewSession', { capabilities: { alwaysMatch: { 'webkitgtk:browserOptions': options } } }),
    );
    this.address += `/session/${sessionId}`;
    await this.resize({ width, height });
  }

  async ask(command, parameters = {}) {
    const [method, path] = requests[command];
    const answer = await fetch(this.address + path, {
      method,
      body: method === 'POST' ? JSON.stringify(parameters) : undefined,
      signal: AbortSignal.timeout(2 * PATIENCE),
    });
    const { value } = await answer.json();
    if (value?.error) throw new Error(`${value.error}: ${value.message}`);
    return value;
  }

  /** The browser ends with its display. */
  kill() {
    this.driver?.kill();
    this.display?.kill();
  }
}
