import { createHash } from 'node:crypto';
import { once } from 'node:events';
import http, { type IncomingMessage, type ServerResponse } from 'node:http';
import type { AddressInfo } from 'node:net';
import { SiteError } from '../../src/platform/SiteError';
import { failureOf, NoAnswer } from '../askSite';
import { cookiesOf, giveCookie, MAX_HEADERS } from '../cookies';
import { Guard } from '../Guard';
import { HttpError, readAll } from '../http';
import { hostPage, type Shown } from './hostPage';
import { Passes } from './Passes';
import { asScript, pageScript } from './pageScript';
import { PAGE_SCRIPT } from './preparePage';
import { isNavigation, type ProxySettings, pathOf, ShopProxy } from './ShopProxy';

export interface ServerSettings extends ProxySettings {
  /** The network address to listen at, such as `127.0.0.1`. */
  host: string;
  fail(error: unknown, response: ServerResponse): void;
}

/** Serves the pages of one site, logged in, at a port of their own. Listens only while one of them is open. */
export class ShopServer {
  private readonly guard: Guard;
  private readonly passes = new Passes(
    () => this.guard.cookie('pass'),
    () => this.stop(),
  );
  private readonly proxy: ShopProxy;
  private server: http.Server | undefined;

  constructor(
    private readonly site: string,
    private readonly settings: ServerSettings,
  ) {
    this.guard = new Guard(settings.guard.key);
    this.proxy = new ShopProxy(site, settings);
  }

  get isOpen() {
    return this.server !== undefined;
  }

  get port() {
    return this.guard.port;
  }

  /** Rejects when the port is taken. */
  async listen(port: number) {
    // Has no `requestTimeout`, since the upload of a video may take longer than any limit.
    const server = http.createServer({ maxHeaderSize: MAX_HEADERS, requestTimeout: 0 }, (request, response) => {
      this.answer(request, response).catch((error) => this.answerFailure(error, request, response));
    });
    server.listen(port, this.settings.host);
    await once(server, 'listening');
    this.guard.port = (server.address() as AddressInfo).port;
    this.server = server;
  }

  open(address: URL, editor: URL): string {
    return `http://${editor.hostname}:${this.port}/vantaro-enter?${this.passes.open(pathOf(address))}`;
  }

  close(frame: URL) {
    this.passes.close(frame.search.slice(1));
  }

  has(frame: URL): boolean {
    return this.passes.has(frame.search.slice(1));
  }

  closeAll() {
    this.passes.closeAll();
  }

  private stop() {
    this.server?.close();
    this.server?.closeAllConnections();
    this.server = undefined;
  }

  private async answer(request: IncomingMessage, response: ServerResponse) {
    const own = new URL(this.guard.origin(request));
    const editor = this.editorFor(own);
    response.setHeader('cache-control', 'no-store');
    response.setHeader('content-security-policy', `frame-ancestors 'self' ${editor}`);
    response.setHeader('referrer-policy', 'same-origin');
    const [path = '', query = ''] = request.url!.split('?');
    if (path === '/vantaro-enter') return this.letIn(query, editor, request, response);
    this.refuseCrossOrigin(request, own);
    if (path === PAGE_SCRIPT) {
      response.setHeader('content-type', 'text/javascript');
      return response.end(pageScript({ site: this.proxy.siteOrigin.origin, editor }));
    }
    if (path.startsWith('/vantaro-cookies/')) {
      const set = String(await readAll(request, 8192, new HttpError(413)));
      const page = this.proxy.siteOrigin.origin + path.slice('/vantaro-cookies'.length);
      return response.end(this.settings.sessions.forScripts(this.site, page, set));
    }
    const leave = (address: URL) => this.showWayOut(address, response);
    if (path === '/vantaro-elsewhere') return leave(new URL(decodeURIComponent(query)));
    await this.proxy.answer(request, response, own, leave);
  }

  private editorFor({ hostname }: URL): string {
    return new URL(`http://${hostname}:${this.settings.guard.port}`).origin;
  }

  /** Browsers without `sec-fetch-site` are judged by their `referer` header, which no foreign page can forge. */
  private refuseCrossOrigin(request: IncomingMessage, { origin }: URL) {
    const { headers } = request;
    const asking = headers['sec-fetch-site'];
    const isOwnPage = asking ? asking === 'same-origin' : headers.referer?.startsWith(`${origin}/`);
    const isOwnOrigin = (headers.origin ?? origin) === origin;
    // A service worker would outlive the shop's page, and answer for the next shop at this port.
    const isRefused = !isOwnPage || !isOwnOrigin || headers['service-worker'];
    if (isRefused || !this.passes.isKnown(request)) throw new HttpError(403);
  }

  private letIn(ticket: string, editor: string, request: IncomingMessage, response: ServerResponse) {
    const entered = this.passes.enter(ticket, request);
    if (!entered) throw new HttpError(403);
    const [pass, shop] = [this.guard.cookie('pass'), this.guard.cookie('shop')];
    const mark = createHash('sha256').update(this.site).digest('hex').slice(0, 16);
    // Compares all cookies of this name, since the shop shown here before may have planted this shop's mark.
    const isNew = cookiesOf(request, shop).join() !== mark;
    giveCookie(response, pass, entered.pass);
    giveCookie(response, shop, mark);
    response.setHeader('content-type', 'text/html; charset=utf-8');
    response.setHeader('referrer-policy', 'origin');
    // Answers with a page, not a redirect: its requests count as `same-origin`, and it deletes what another shop has
    // stored at this port.
    response.end(`<!doctype html><meta name="color-scheme" content="light dark"><script>
      async function empty() {
        localStorage.clear();
        sessionStorage.clear();
        for (const { name } of await indexedDB.databases()) indexedDB.deleteDatabase(name);
        for (const name of (await self.caches?.keys()) ?? []) await caches.delete(name);
      }
      function enter() {
        // Tells the editor to go on waiting: the shop's page loads only now.
        parent.postMessage({ isLeaving: true }, ${asScript(editor)});
        location.replace(${asScript(entered.path)});
      }
      ${isNew ? 'empty().then(enter, enter)' : 'enter()'};
    </script>`);
  }

  private showWayOut(address: URL, response: ServerResponse) {
    if (!/^https?:$/.test(address.protocol)) throw new HttpError(400);
    const title = 'This page belongs to another site';
    this.sendPage(response, 200, { title, text: address.host, address: address.href });
  }

  private sendPage(response: ServerResponse, status: number, shown: Shown) {
    response.writeHead(status, { 'content-type': 'text/html; charset=utf-8' }).end(hostPage(shown));
  }

  private answerFailure(thrown: Error, request: IncomingMessage, response: ServerResponse) {
    const isBrokenOff = /^(E[A-Z]+|Z_\w+|ERR_STREAM_PREMATURE_CLOSE)$/.test(
      (thrown as NodeJS.ErrnoException).code ?? '',
    );
    const error = isBrokenOff ? failureOf(thrown) : thrown;
    if (response.headersSent || !isNavigation(request)) return this.settings.fail(error, response);
    if (error instanceof NoAnswer) {
      const { siteOrigin } = this.proxy;
      const address = siteOrigin.origin + request.url;
      const title = new SiteError(error.failure).message;
      return this.sendPage(response, 502, { title, text: siteOrigin.host, address, canTryAgain: true });
    }
    if (error instanceof HttpError && error.status === 403) {
      return this.sendPage(response, 403, {
        title: 'This page isn’t open any more',
        text: 'Choose Reload in Vantaro, or open it there again.',
      });
    }
    this.settings.fail(error, response);
  }
}
