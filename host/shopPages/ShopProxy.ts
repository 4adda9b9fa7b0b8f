import type { IncomingMessage, OutgoingHttpHeaders, ServerResponse } from 'node:http';
import { pipeline } from 'node:stream';
import { isSameSite } from '../../src/platform/isSameSite';
import { askSite, NoAnswer } from '../askSite';
import type { Guard } from '../Guard';
import { HttpError, isPacked, readAll, redirectOf, type SiteAnswer, unpacked } from '../http';
import type { Sessions } from '../Sessions';
import { covers } from '../SiteAllowlist';
import { FileCache } from './FileCache';
import { preparePage } from './preparePage';
import { rewriteOrigin } from './rewriteOrigin';

const MAX_TEXT = 64 * 1024 * 1024;
/** In bytes. A larger upload is a video, which is passed on as it arrives. */
const MAX_REWRITTEN_UPLOAD = 8 * 1024 * 1024;
const MAX_REDIRECTS = 5;

const isForm = /^(application\/(x-www-form-urlencoded|([\w.-]+\+)?json)|text\/)/i;
const isText = /^(text\/(?!event-stream)|image\/svg|application\/([\w.-]+\+)?(json|javascript|x-javascript|xml)\b)/i;
const notForSite =
  /^(host|cookie|connection|keep-alive|upgrade|te|trailer|expect|(accept|transfer)-encoding|x-access-key|(if|sec|proxy)-.*)$/;
/** Headers that reach the page: they describe the body, or tell a shop's script what it may do with it. */
const forPage = /^(content-(type|disposition|range|language)|accept-ranges|allow|refresh|link|x-(?!frame-options).*)$/;

/** Whether a request asks for a page to show, not for a file or data. Not all browsers send `sec-fetch-dest`. */
export const isNavigation = ({ headers }: IncomingMessage) =>
  headers['sec-fetch-dest']
    ? /^(document|i?frame)$/.test(String(headers['sec-fetch-dest']))
    : !!headers.accept?.includes('application/xhtml+xml');

export const pathOf = (address: URL) => address.pathname + address.search + address.hash;

export interface ProxySettings {
  /** The guard of the editor's port; each shop's port has its own. */
  guard: Guard;
  sessions: Sessions;
  /** Seconds that a site may be silent before a request fails. */
  siteTimeout: number;
}

/** A reverse proxy: shows a site at another origin, under the same paths, and rewrites the origin in all texts. */
export class ShopProxy {
  /** The site's origin, which changes when the site redirects to https or "www". */
  siteOrigin: URL;
  private readonly files = new FileCache();

  constructor(
    private readonly site: string,
    private readonly settings: ProxySettings,
  ) {
    this.siteOrigin = new URL(new URL(site).origin);
  }

  /** Calls `leave` to answer when the site redirects a page to another site. */
  async answer(request: IncomingMessage, response: ServerResponse, own: URL, leave: (address: URL) => unknown) {
    const toSite = rewriteOrigin(own, this.siteOrigin);
    const body = await this.bodyOf(request, toSite);
    const over = new AbortController();
    // A request with a body may be a save, so it goes on when the owner leaves the page.
    if (!body) response.on('close', () => over.abort());
    let address = this.addressOf(toSite(request.url!));
    let answer = await this.ask(request, address, toSite, body, over.signal);
    let next = redirectOf(answer, address);
    // Follows the redirect of a single file here: it doesn't mean that the site's pages have moved.
    for (let left = MAX_REDIRECTS; left > 0 && next && !body && !isNavigation(request); left--) {
      if (next.origin === address.origin || !isSameSite(next, address)) break;
      answer.destroy();
      address = next;
      answer = await this.ask(request, address, toSite, body, over.signal);
      next = redirectOf(answer, address);
    }
    if (!next) return this.show(answer, request, response, own);
    answer.destroy();
    if (!isSameSite(next, address) && isNavigation(request)) return leave(next);
    response.writeHead(answer.statusCode!, {
      location: this.locationFor(next, address, own),
      'cache-control': 'no-store',
    });
    response.end();
  }

  /** Gives the address to which the page is redirected: one at this port, unless it belongs to another site. */
  private locationFor(next: URL, address: URL, own: URL): string {
    if (!isSameSite(next, address)) return next.href;
    // Without this, a site that redirects to https or "www" would redirect to this port for ever.
    this.siteOrigin = new URL(next.origin);
    return own.origin + rewriteOrigin(this.siteOrigin, own)(pathOf(next));
  }

  private addressOf(path: string): URL {
    // Joined as texts, since `new URL(path, site)` takes "//elsewhere/" for another site.
    const written = this.siteOrigin.origin + path;
    if (!path.startsWith('/') || !URL.canParse(written)) throw new HttpError(400);
    return new URL(written);
  }

  /** The demo shop runs on the same host as the editor's API, which a shop's pages must not reach. */
  private refuseEditor(address: URL) {
    const isInDemoShop = new URL(this.site).pathname.startsWith('/demo-shop') && covers(this.site, address);
    if (this.settings.guard.isOwn(address) && !isInDemoShop) throw new HttpError(403, { failure: 'notConnected' });
  }

  /** Reads the body to put the shop's own addresses back into what is saved. Only videos are passed on unread. */
  private async bodyOf(request: IncomingMessage, toSite: (text: string) => string) {
    const { 'content-length': length, 'content-type': type = '', 'transfer-encoding': isOpen } = request.headers;
    if (!isOpen && !Number(length)) return undefined;
    if (!isForm.test(type) && !(Number(length) <= MAX_REWRITTEN_UPLOAD)) return request;
    const text = (await readAll(request, MAX_TEXT, new HttpError(413))).toString('latin1');
    return Buffer.from(toSite(text), 'latin1');
  }

  private async ask(
    request: IncomingMessage,
    address: URL,
    toSite: (text: string) => string,
    body: Buffer | IncomingMessage | undefined,
    over: AbortSignal,
  ): Promise<SiteAnswer> {
    this.refuseEditor(address);
    const known = this.files.find(address, request);
    if (known) return known;
    const { method, headers: given } = request;
    const { guard, sessions, siteTimeout } = this.settings;
    const session = sessions.of(this.site);
    const headers: OutgoingHttpHeaders = {
      ...Object.fromEntries(
        Object.entries(given)
          .filter(([name]) => !notForSite.test(name))
          .map(([name, value]) => [name, toSite(String(value))]),
      ),
      // A `range` counts the bytes of the uncompressed video.
      'accept-encoding': given.range ? 'identity' : 'gzip',
      ...(body instanceof Buffer && { 'content-length': body.length }),
      ...session.headers(address),
      ...(guard.key && guard.isOwn(address) && { 'x-access-key': guard.key }),
    };
    // The shop's own pages may keep it busy for long, as with a large picture.
    const patience = method === 'POST' ? 15 : 3;
    const answer = await askSite(address, { method, headers, body, patience }, siteTimeout * 1000, over);
    void session.keep(address, answer.headers['set-cookie'] ?? []);
    return this.files.keep(address, request, answer);
  }

  private async show(answer: SiteAnswer, request: IncomingMessage, response: ServerResponse, own: URL) {
    const { statusCode = 502, headers } = answer;
    const { 'content-type': type = '', 'content-disposition': use = '', 'content-length': length } = headers;
    const toOwn = rewriteOrigin(this.siteOrigin, own);
    for (const [name, value] of Object.entries(headers)) {
      if (forPage.test(name)) response.setHeader(name, toOwn(String(value)));
    }
    // Browsers show no PDF in a sandboxed frame, but they download it from there.
    if (/^application\/pdf/i.test(type) && isNavigation(request))
      response.setHeader('content-disposition', use.replace(/^\s*(inline)?/i, 'attachment'));
    const isEmpty = request.method === 'HEAD' || statusCode === 204;
    const plain = isEmpty ? answer : unpacked(answer);
    // A downloaded file leaves the editor, so the shop's addresses in it stay.
    if (isEmpty || !isText.test(type) || statusCode === 206 || /^\s*attachment/i.test(use)) {
      if (length && (isEmpty || !isPacked(answer))) response.setHeader('content-length', length);
      response.writeHead(statusCode);
      return pipeline(plain, response, () => {});
    }
    const text = toOwn((await readAll(plain, MAX_TEXT, new NoAnswer('tooLarge'))).toString('latin1'));
    const isPage = /html/i.test(type) && isNavigation(request);
    response.writeHead(statusCode);
    response.end(Buffer.from(isPage ? preparePage(text) : text, 'latin1'));
  }
}
