import { randomBytes } from 'node:crypto';
import { once } from 'node:events';
import http, { type IncomingMessage, type ServerResponse } from 'node:http';
import type { AddressInfo } from 'node:net';
import { join } from 'node:path';
import { createDemoShop } from '../demo_shop/createDemoShop';
import { checkStoredShop, type StoredShop } from '../demo_shop/Memory';
import { Api } from './Api';
import { sendAccessPage } from './accessPage';
import { appManifest } from './appManifest';
import { NoAnswer } from './askSite';
import { MAX_HEADERS } from './cookies';
import { DraftBackups } from './DraftBackups';
import { Fonts } from './Fonts';
import { Guard } from './Guard';
import { type Handler, HttpError, sendJson } from './http';
import { JsonFile, Unwritable } from './JsonFile';
import { SaveQueue } from './SaveQueue';
import { Sessions } from './Sessions';
import { SiteAllowlist } from './SiteAllowlist';
import { SiteList } from './SiteList';
import type { Settings } from './settings';
import { ShopPages } from './shopPages/ShopPages';

/** Creates the access key once and keeps it in a file, so that the link on a phone works after a restart, too. */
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
  // A malformed request isn't logged, since the message of a syntax error quotes it.
  if (error instanceof URIError || error instanceof SyntaxError) return sendJson(response, {}, 400);
  if (error instanceof NoAnswer) return sendJson(response, { failure: error.failure, address: error.address }, 502);
  // The browser has broken off its request, as when a page is closed during an upload.
  if ((error as NodeJS.ErrnoException).code === 'ECONNRESET') return response.destroy();
  if (error instanceof Unwritable) return sendJson(response, { message: error.message }, 507);
  console.error(error);
  sendJson(response, {}, 500);
}

export interface Host {
  /** The access key for other devices; null while only this machine can connect. */
  key: string | null;
  /** Resolves with the port, which the system chooses for port 0. Rejects when the port is taken. */
  start(): Promise<number>;
  stop(): Promise<void>;
}

export async function createHost(settings: Settings, pages: Handler): Promise<Host> {
  const stored = <Value>(name: string, empty: Value) => new JsonFile(join(settings.dataDir, `${name}.json`), empty);
  const key = Guard.needsKey(settings.host) ? await accessKey(stored('access-key', null)) : null;
  const guard = new Guard(key);
  const sessions = new Sessions(stored('sessions', {}));
  const allowlist = new SiteAllowlist(stored('sites', []));
  // Writes the file at each start, so that a data folder without write access is reported at once.
  await allowlist.keep();
  const siteList = new SiteList(stored('site-list', null));
  const draftBackups = new DraftBackups((name) => stored(name, []));
  const { host, siteTimeout } = settings;
  const shopPages = new ShopPages({ guard, sessions, siteTimeout, host, fail: answerFailure });
  const api = new Api(settings, guard, allowlist, siteList, sessions, new SaveQueue(), draftBackups, shopPages);
  const shopStorage = (name: string) => {
    const file = stored<StoredShop>(name, { options: {}, sessions: {} });
    return { read: () => file.read(checkStoredShop), write: (shop: StoredShop) => file.write(shop) };
  };
  const demoShop = createDemoShop(shopStorage, settings.demoPassword);
  const fonts = new Fonts(settings.fontsUrl);

  async function answer(request: IncomingMessage, response: ServerResponse) {
    const origin = guard.origin(request);
    const { pathname, search } = new URL(origin + request.url);
    // `URL` has resolved each ".." in the path. The handlers below must see the same path as the checks here.
    request.url = pathname + search;
    const [, room = '', ...rest] = pathname.split('/');
    const isDemoShop = room.startsWith('demo-shop') && settings.demoShop;
    if (isDemoShop || ['api', 'fonts', 'app.webmanifest'].includes(room)) {
      guard.refuseCrossOrigin(request, origin);
      guard.refuseWithoutKey(request);
    }
    if (isDemoShop) return demoShop(request, response);
    if (room === 'api') return api.answer(rest.join('/'), request, response, origin);
    if (room === 'fonts') return fonts.answer(rest.map(decodeURIComponent), request, response);
    if (room === 'app.webmanifest') return sendJson(response, appManifest(key));
    // Phones fetch the icon for their home screen without cookies, so it needs no access key.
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
        // Gives running requests two seconds to finish.
        setTimeout(() => server.closeAllConnections(), 2000).unref();
      }),
  };
}
