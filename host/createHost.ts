import { randomBytes } from 'node:crypto';
import { once } from 'node:events';
import http, { type IncomingMessage, type ServerResponse } from 'node:http';
import type { AddressInfo } from 'node:net';
import { join } from 'node:path';
import { createDemoShop } from '../demo_shop/createDemoShop';
import { asKept, type Kept } from '../demo_shop/Memory';
import { Api } from './Api';
import { sendAccessPage } from './accessPage';
import { appManifest } from './appManifest';
import { MAX_HEADERS } from './cookies';
import { DraftBackups } from './DraftBackups';
import { Fonts } from './Fonts';
import { Guard } from './Guard';
import { type Handler, HttpError, sendJson } from './http';
import { JsonFile, Unwritable } from './JsonFile';
import { NoAnswer } from './relay';
import { SaveQueue } from './SaveQueue';
import { Sessions } from './Sessions';
import { SiteAllowlist } from './SiteAllowlist';
import { SiteList } from './SiteList';
import type { Settings } from './settings';
import { ShopPages } from './shopPages/ShopPages';

/** Stays the same, so that a phone that has it needs no new link. */
async function accessKey(file: JsonFile<string | null>): Promise<string> {
  const known = file.read((key) => (typeof key === 'string' ? key : null));
  if (known) return known;
  const key = randomBytes(16).toString('hex');
  await file.writeOrWarn(key);
  return key;
}

function answerFailure(error: unknown, response: ServerResponse) {
  if (response.headersSent) return response.destroy();
  if (error instanceof HttpError) return sendJson(response, error.answer, error.status);
  // Not written to the log: the message of a syntax error quotes what was sent.
  if (error instanceof URIError || error instanceof SyntaxError) return sendJson(response, {}, 400);
  if (error instanceof NoAnswer) return sendJson(response, { failure: error.failure, address: error.address }, 502);
  if (error instanceof Unwritable) return sendJson(response, { message: error.message }, 507);
  console.error(error);
  sendJson(response, {}, 500);
}

export interface Host {
  /** Null while only this machine can ask. */
  key: string | null;
  /** Gives the port, which the system chooses for port 0. Rejects when it is taken. */
  start(): Promise<number>;
  stop(): Promise<void>;
}

/** Serves the application's pages, and does for them what a page can't do. */
export async function createHost(settings: Settings, pages: Handler): Promise<Host> {
  const stored = <Value>(name: string, empty: Value) => new JsonFile(join(settings.dataDir, `${name}.json`), empty);
  const key = Guard.needsKey(settings.host) ? await accessKey(stored('access-key', null)) : null;
  const guard = new Guard(key);
  const sessions = new Sessions(stored('sessions', {}));
  const allowlist = new SiteAllowlist(stored('sites', []));
  // Says at the start where nothing can be kept.
  await allowlist.keep();
  const siteList = new SiteList(stored('site-list', null));
  const draftBackups = new DraftBackups((name) => stored(name, []));
  const { host, siteTimeout } = settings;
  const shopPages = new ShopPages({ guard, sessions, siteTimeout, host, fail: answerFailure });
  const api = new Api(settings, guard, allowlist, siteList, sessions, new SaveQueue(), draftBackups, shopPages);
  const shopStorage = (name: string) => {
    const file = stored<Kept>(name, { options: {}, sessions: {} });
    return { read: () => file.read(asKept), write: (kept: Kept) => file.write(kept) };
  };
  const demoShop = createDemoShop(shopStorage, settings.demoPassword);
  const fonts = new Fonts(settings.fontsUrl, settings.siteTimeout * 1000);

  async function answer(request: IncomingMessage, response: ServerResponse) {
    const origin = guard.origin(request);
    const { pathname, search } = new URL(origin + request.url);
    // Whoever answers sees the path that was judged, not one that leads elsewhere by "..".
    request.url = pathname + search;
    const [, room = '', ...rest] = pathname.split('/');
    if (room === 'api') {
      guard.refuseCrossOrigin(request, origin);
      guard.refuseWithoutKey(request);
      return api.answer(rest.join('/'), request, response, origin);
    }
    if (room === 'fonts') {
      guard.refuseCrossOrigin(request, origin);
      guard.refuseWithoutKey(request);
      return fonts.answer(rest.map(decodeURIComponent), request, response);
    }
    if (room.startsWith('demo-shop') && settings.demoShop) {
      guard.refuseCrossOrigin(request, origin);
      guard.refuseWithoutKey(request);
      return demoShop(request, response);
    }
    if (room === 'app.webmanifest') {
      guard.refuseCrossOrigin(request, origin);
      guard.refuseWithoutKey(request);
      return sendJson(response, appManifest(key));
    }
    // A phone fetches the icon for its home screen without cookies.
    if (room !== 'icon.png') {
      if (!guard.hasKey(request)) return sendAccessPage(response);
      if (room === '') guard.giveKey(response);
    }
    return pages(request, response);
  }

  const server = http.createServer({ maxHeaderSize: MAX_HEADERS }, (request, response) => {
    answer(request, response).catch((error) => answerFailure(error, response));
  });

  return {
    key,
    async start() {
      server.listen(settings.port, settings.host);
      await once(server, 'listening');
      guard.port = (server.address() as AddressInfo).port;
      return guard.port;
    },
    stop: () =>
      new Promise((resolve) => {
        shopPages.closeAll();
        server.close(() => resolve());
        // Requests that are under way may finish, but not hold up the end.
        setTimeout(() => server.closeAllConnections(), 2000).unref();
      }),
  };
}
