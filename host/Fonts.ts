import type { IncomingMessage, ServerResponse } from 'node:http';
import { fontFamilies } from '../src/catalogues/fonts/fontFamilies';
import { HttpError } from './http';
import { NoAnswer, relay } from './relay';
import { sendBody } from './sendBody';

interface Family {
  css: string;
  /** By their names, which the style sheet for the page uses. */
  files: Map<string, string>;
}

const weights = [100, 200, 300, 400, 500, 600, 700, 800, 900];
const variants = weights.flatMap((weight) => [`${weight}`, `${weight}i`]).join(',');

/** Brings web fonts to the page, which may load fonts from its own address only. */
export class Fonts {
  private readonly families = new Map<string, Promise<Family>>();

  constructor(
    /** Speaks the style-sheet interface of the public web-font service. */
    private readonly service: string,
    private readonly timeout: number,
  ) {}

  /** `/fonts/Open Sans` is the style sheet of a family, with all its weights and slants; below it lie its files. */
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
    // The name comes from a shop's design. The service is told of no other, and the app shows no other either.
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
    // The service chooses the file format by the browser.
    const request = { address, headers: { 'user-agent': browser } };
    const { status, body } = await relay(request, this.timeout);
    if (status !== 200) throw new NoAnswer('notFound');
    return body;
  }
}
