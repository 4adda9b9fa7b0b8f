import type { IncomingMessage, ServerResponse } from 'node:http';
import { fontFamilies } from '../src/catalogues/fonts/fontFamilies';
import { NoAnswer } from './askSite';
import { HttpError } from './http';
import { relay } from './relay';
import { sendBody } from './sendBody';

interface Family {
  css: string;
  /** The address of each font file at the font service, by the file name in `css`. */
  files: Map<string, string>;
}

const weights = [100, 200, 300, 400, 500, 600, 700, 800, 900];
const variants = weights.flatMap((weight) => [`${weight}`, `${weight}i`]).join(',');

/** Seconds that the font service may be silent. After that it isn't asked for a while. */
const PATIENCE = 5;
const REST = 30;

/** Passes web fonts on to the page, which may load fonts from this host only. */
export class Fonts {
  private readonly families = new Map<string, Promise<Family>>();
  /** Requests that wait for a silent service would hold up all others of the page. */
  private silentUntil = 0;

  /** `service` is the base address of the web-font service, which answers `/css?family=…` with a style sheet. */
  constructor(
    private readonly service: string,
    private readonly patience = PATIENCE,
  ) {}

  /** Answers `/fonts/Open Sans` with that family's style sheet, and `/fonts/Open Sans/NAME` with one of its files. */
  async answer([family = '', name]: string[], request: IncomingMessage, response: ServerResponse) {
    const browser = request.headers['user-agent'] ?? '';
    const { css, files } = await this.family(family, browser);
    if (name === undefined) {
      const headers = { 'content-type': 'text/css; charset=utf-8', 'cache-control': 'max-age=86400' };
      return sendBody(request, response, headers, Buffer.from(css));
    }
    const address = files.get(name);
    if (!address) throw new HttpError(404);
    const file = await this.fetchFile(address, browser);
    response.writeHead(200, { 'content-type': 'font/woff2', 'cache-control': 'max-age=31536000, immutable' });
    response.end(file);
  }

  private family(family: string, browser: string): Promise<Family> {
    const known = this.families.get(family);
    if (known) return known;
    const asked = this.fetchFamily(family, browser);
    this.families.set(family, asked);
    asked.catch(() => this.families.delete(family));
    return asked;
  }

  private async fetchFamily(family: string, browser: string): Promise<Family> {
    // The family's name comes from a shop's design, so the font service is asked for known families only.
    if (!fontFamilies.includes(family)) throw new HttpError(404);
    const query = new URLSearchParams({ family: `${family}:${variants}`, display: 'swap' });
    const text = new TextDecoder().decode(await this.fetchFile(`${this.service}/css?${query}`, browser));
    const files = new Map<string, string>();
    const css = text.replace(/url\((['"]?)(https?:[^'")]+)\1\)/g, (_all, _quote, address: string) => {
      const name = new URL(address).pathname.split('/').pop() ?? '';
      files.set(name, address);
      return `url(/fonts/${encodeURIComponent(family)}/${name})`;
    });
    return { css, files };
  }

  private async fetchFile(address: string, browser: string): Promise<Uint8Array> {
    // The font service chooses the file format by the `user-agent`.
    const request = { address, headers: { 'user-agent': browser } };
    if (Date.now() < this.silentUntil) throw new NoAnswer('timedOut');
    const { status, body } = await relay(request, this.patience * 1000).catch((failure) => {
      this.silentUntil = Date.now() + REST * 1000;
      throw failure;
    });
    if (status !== 200) throw new HttpError(404);
    return body;
  }
}
