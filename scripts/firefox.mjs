// Drives Firefox through Marionette, the protocol behind its WebDriver. It needs only a plain socket.
import { spawn } from 'node:child_process';
import { once } from 'node:events';
import { existsSync, mkdirSync, mkdtempSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { connect } from 'node:net';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { DrivenWindow, PATIENCE, until } from './DrivenWindow.mjs';

const PROGRAM = '/usr/bin/firefox-esr';

const preferences = (hasTouch) => ({
  // Lets Firefox choose a free port, which it writes into its profile.
  'marionette.port': 0,
  'toolkit.legacyUserProfileCustomizations.stylesheets': true,
  // Gives the page either a touch screen or a mouse, never both.
  'dom.w3c_touch_events.enabled': Number(hasTouch),
  'ui.primaryPointerCapabilities': hasTouch ? 1 : 6,
  'ui.allPointerCapabilities': hasTouch ? 1 : 6,
});

export class Firefox extends DrivenWindow {
  static isInstalled = () => existsSync(PROGRAM);

  // Firefox's profile and home folder. The user's own home folder may belong to somebody else.
  home = mkdtempSync(join(tmpdir(), 'vantaro-firefox-'));
  asked = 0;
  heard = Buffer.alloc(0);

  async start({ width, height, hasTouch = false }) {
    this.pointerType = hasTouch ? 'touch' : 'mouse';
    const lines = Object.entries(preferences(hasTouch)).map(([name, value]) => `user_pref("${name}", ${value});\n`);
    writeFileSync(join(this.home, 'user.js'), lines.join(''));
    // Firefox's own toolbars would keep the window wider than a phone.
    mkdirSync(join(this.home, 'chrome'));
    writeFileSync(join(this.home, 'chrome/userChrome.css'), ':root { min-width: 0 !important; }');

    const env = { ...process.env, HOME: this.home, MOZ_HEADLESS_WIDTH: width, MOZ_HEADLESS_HEIGHT: height };
    const args = ['--marionette', '--headless', '--no-remote', '--kiosk', '--profile', this.home, 'about:blank'];
    this.browser = spawn(PROGRAM, args, { env, stdio: 'ignore' });
    const port = await until('Firefox to start', async () =>
      readFileSync(join(this.home, 'MarionetteActivePort'), 'utf8'),
    );
    this.socket = connect(Number(port), '127.0.0.1');
    this.socket.on('data', (piece) => this.hear(piece));
    await once(this.socket, 'connect', { signal: AbortSignal.timeout(PATIENCE) });
    await this.ask('NewSession');
  }

  /** Reads Marionette's messages, each with its length in bytes before it. A piece may hold several, or part of one. */
  hear(piece) {
    this.heard = Buffer.concat([this.heard, piece]);
    for (;;) {
      const start = this.heard.indexOf(':') + 1;
      const end = start + Number(this.heard.subarray(0, start - 1));
      if (start === 0 || this.heard.length < end) return;
      const message = JSON.parse(this.heard.subarray(start, end));
      this.heard = this.heard.subarray(end);
      // Marionette's first message is a greeting.
      if (!Array.isArray(message)) continue;
      const [, number, error, result] = message;
      this.socket.emit(number, error, result);
    }
  }

  async ask(command, parameters = {}) {
    const number = ++this.asked;
    const message = JSON.stringify([0, number, `WebDriver:${command}`, parameters]);
    this.socket.write(`${Buffer.byteLength(message)}:${message}`);
    const [error, result] = await once(this.socket, number, { signal: AbortSignal.timeout(2 * PATIENCE) });
    if (error) throw new Error(`${error.error}: ${error.message}`);
    return result.value;
  }

  kill() {
    this.browser?.kill('SIGKILL');
    this.socket?.destroy();
    // Tries again, since Firefox may still write files while it ends.
    rmSync(this.home, { recursive: true, force: true, maxRetries: 5 });
  }
}
