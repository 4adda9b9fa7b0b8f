import { setTimeout as wait } from 'node:timers/promises';

export const PATIENCE = 20_000;

/** Calls `look` until it finds something, and gives that. Throws after `PATIENCE`. */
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

/**
 * Runs in the page: scrolls to an element, and gives its centre and whether a press there would hit it. A press hits
 * what was drawn last, so this waits until the page has been drawn as it stands now.
 */
const reach = `
  const [element] = arguments;
  element.scrollIntoView({ block: 'nearest', inline: 'nearest' });
  const drawn = () => new Promise((seen) => requestAnimationFrame(seen));
  return drawn().then(drawn).then(() => {
    const { left, top, width, height } = element.getBoundingClientRect();
    const [x, y] = [Math.round(left + width / 2), Math.round(top + height / 2)];
    // Animations that follow scrolling never end, so they don't count.
    const isMoved = document.getAnimations().some(({ effect, playState, timeline }) =>
      playState === 'running' && timeline === document.timeline && effect.target.contains(element));
    return [x, y, !isMoved && element.contains(document.elementFromPoint(x, y))];
  });
`;

/**
 * A window of a browser that Playwright can't drive. Methods wait for the elements that they use. Subclasses add
 * `start`, `kill`, and `ask`, which sends a WebDriver command.
 */
export class DrivenWindow {
  /** The kind of pointer that presses in the page: `mouse` or `touch`. */
  pointerType = 'mouse';

  /** Opens a window; `size` is that of its page, in CSS pixels. */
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

  /** Runs the body of a function in the page, with `args` as its `arguments`. */
  run(script, ...args) {
    return this.ask('ExecuteScript', { script, args });
  }

  find(xpath) {
    return until(xpath, () => this.ask('FindElement', { using: 'xpath', value: xpath }));
  }

  /** Waits until the element rests and nothing covers it, and gives its centre. */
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

  /** Presses the centre of the element, or a point `aside` pixels to the right of it. */
  async press(xpath, aside = 0) {
    const { x, y } = await this.reach(xpath);
    await this.point([{ x: x + aside, y }]);
  }

  /** Drags the element down by `way` pixels, in steps as a hand does. */
  async drag(xpath, way) {
    const { x, y } = await this.reach(xpath);
    await this.point([0, 0.1, 0.3, 0.5, 0.7, 0.9, 1, 1].map((share) => ({ x, y: Math.round(y + share * way) })));
  }

  /** Presses at the first point, moves through the others, and lets go at the last. */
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

  async wheel(xpath, deltaX, deltaY) {
    const { x, y } = await this.reach(xpath);
    // WebKit's driver confuses a turn of the wheel with the one before, unless the actions are released in between.
    await this.ask('ReleaseActions');
    await this.act({ type: 'wheel', actions: [{ type: 'scroll', x, y, deltaX, deltaY, duration: 0 }] });
  }

  /** Types into the field that has the focus, once there is one. */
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
