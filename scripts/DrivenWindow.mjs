import { setTimeout as wait } from 'node:timers/promises';

export const PATIENCE = 20_000;

/** Gives what `look` finds as soon as it finds something. */
export async function until(what, look) {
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

/**
 * A window of a browser that Playwright can't drive, used as a person does. What is looked for is waited for. Each browser
 * has its own `start`, `kill`, and `ask`, which takes the commands of WebDriver.
 */
export class DrivenWindow {
  /** `mouse` or `touch` */
  pointerType = 'mouse';

  /** In pixels of the page. */
  static async open(size) {
    const page = new this();
    process.once('exit', () => page.kill());
    try {
      await page.start(size);
      return page;
    } catch (error) {
      await page.close();
      throw error;
    }
  }

  resize({ width, height }) {
    return this.ask('SetWindowRect', { width, height });
  }

  goto(url) {
    return this.ask('Navigate', { url });
  }

  /** The body of a function in the page. */
  run(script, ...args) {
    return this.ask('ExecuteScript', { script, args });
  }

  find(xpath) {
    return until(xpath, () => this.ask('FindElement', { using: 'xpath', value: xpath }));
  }

  /** Where it rests and nothing covers it, as a person does. Gives the point in its middle. */
  async reach(xpath) {
    let place = '';
    return until(`${xpath} to be touched`, async () => {
      const element = await this.ask('FindElement', { using: 'xpath', value: xpath });
      const [x, y, isFree] = await this.run(reach, element);
      const rests = place === `${x} ${y}`;
      place = `${x} ${y}`;
      return rests && isFree && { x, y };
    });
  }

  /** In its middle, or so many pixels to the right of it. */
  async press(xpath, aside = 0) {
    const { x, y } = await this.reach(xpath);
    await this.point([{ x: x + aside, y }]);
  }

  /** Down by so many pixels, in steps as a hand does. */
  async drag(xpath, way) {
    const { x, y } = await this.reach(xpath);
    await this.point([0, 0.1, 0.3, 0.5, 0.7, 0.9, 1, 1].map((share) => ({ x, y: Math.round(y + share * way) })));
  }

  /** Touches the first point, and lets go at the last. */
  point([start, ...way]) {
    return this.act({
      type: 'pointer',
      parameters: { pointerType: this.pointerType },
      actions: [
        { type: 'pointerMove', ...start, duration: 0 },
        { type: 'pointerDown', button: 0 },
        ...way.map((place) => ({ type: 'pointerMove', ...place, duration: 50 })),
        { type: 'pointerUp', button: 0 },
      ],
    });
  }

  /** Turns the wheel over it, by so many pixels to the right and down. */
  async wheel(xpath, deltaX, deltaY) {
    const { x, y } = await this.reach(xpath);
    // WebKit's driver takes each turn for one more of the turn before.
    await this.ask('ReleaseActions');
    await this.act({ type: 'wheel', actions: [{ type: 'scroll', x, y, deltaX, deltaY, duration: 0 }] });
  }

  /** Into the field that was pressed, once it has the focus. */
  async type(text) {
    await until('a field with the focus', () => this.run(`return document.activeElement.matches('input, textarea')`));
    const actions = [...text].flatMap((value) => [
      { type: 'keyDown', value },
      { type: 'keyUp', value },
    ]);
    return this.act({ type: 'key', actions });
  }

  act(actions) {
    return this.ask('PerformActions', { actions: [{ id: actions.type, ...actions }] });
  }

  async screenshot() {
    return Buffer.from(await this.ask('TakeScreenshot', { full: false }), 'base64');
  }

  async close() {
    await this.ask('DeleteSession').catch(() => {});
    this.kill();
  }
}
