import type { IncomingMessage, ServerResponse } from 'node:http';
import type { HostSettings } from '../src/platform/host';
import { isWebAddress } from '../src/platform/isWebAddress';
import type { ListChange, ListedSite } from '../src/platform/siteAccess';
import type { SiteRequest } from '../src/platform/siteRequest';
import type { DraftBackups } from './DraftBackups';
import type { Guard } from './Guard';
import { HttpError, readAll, sendJson } from './http';
import { relay } from './relay';
import type { SaveQueue } from './SaveQueue';
import type { Sessions } from './Sessions';
import type { SiteAllowlist } from './SiteAllowlist';
import type { SiteList } from './SiteList';
import { sendBody } from './sendBody';
import type { Settings } from './settings';
import type { ShopPages } from './shopPages/ShopPages';

const MAX_ASKED = 32 * 1024 * 1024;

function webAddress(address: string): string {
  if (!isWebAddress(address)) throw new HttpError(400);
  return address;
}

/** Answers the page's requests below `/api/`. */
export class Api {
  constructor(
    private readonly settings: Settings,
    private readonly guard: Guard,
    private readonly allowlist: SiteAllowlist,
    private readonly siteList: SiteList,
    private readonly sessions: Sessions,
    private readonly saveQueue: SaveQueue,
    private readonly draftBackups: DraftBackups,
    private readonly shopPages: ShopPages,
  ) {}

  async answer(operation: string, request: IncomingMessage, response: ServerResponse, origin: string) {
    if (operation === 'settings') {
      const answer: HostSettings = { ...this.services(origin), demoPassword: this.settings.demoPassword };
      return sendJson(response, answer);
    }
    if (operation === 'access') {
      this.guard.giveKey(response);
      return sendJson(response, {});
    }
    // A page of another origin can send JSON only after a CORS preflight, which this host never allows.
    if (!request.headers['content-type']?.startsWith('application/json')) throw new HttpError(415);
    const asked = JSON.parse(String(await readAll(request, MAX_ASKED, new HttpError(413, { failure: 'tooLarge' }))));
    if (operation === 'request') return this.relay(asked, request, response, origin);
    if (operation === 'sites/list') return sendJson(response, await this.listAfter(asked, origin));
    if (operation === 'drafts')
      return sendJson(
        response,
        await this.draftBackups.exchange(asked.keep, this.guard.cookie('device'), request, response),
      );
    if (operation === 'shop-pages/open') return sendJson(response, await this.openShopPage(asked.address, origin));
    if (operation === 'saves') return sendJson(response, await this.saveQueue.revisionFor(asked));
    if (!Object.hasOwn(this.changes, operation)) throw new HttpError(404);
    await this.changes[operation]!(asked);
    sendJson(response, {});
  }

  private readonly changes: Record<
    string,
    (asked: { address: string; login?: string; addresses: string[]; frame: string }) => unknown
  > = {
    'sites/add': async ({ address, login }) => {
      this.allowlist.add(webAddress(address));
      if (login) await this.sessions.keepLogin(address, webAddress(login));
    },
    'sites/connect': ({ addresses }) => this.allowlist.connect(addresses.map(webAddress)),
    'sites/forget': async ({ address }) => {
      this.shopPages.closeAll(address);
      await this.allowlist.forget(address);
      await this.sessions.forget(address);
    },
    'shop-pages/close': ({ frame }) => this.shopPages.close(webAddress(frame)),
    'shop-pages/check': ({ frame }) => {
      if (!this.shopPages.isOpen(webAddress(frame))) throw new HttpError(410, { failure: 'pageClosed' });
    },
    'sessions/end': ({ address }) => this.sessions.end(address),
  };

  private async listAfter(change: ListChange, origin: string) {
    // A site on this host, such as the demo shop, has another origin on each device, so only its path is stored.
    const known = (address: string) => {
      const { pathname } = new URL(webAddress(new URL(address, origin).href));
      return this.guard.isOwn(new URL(address, origin)) ? pathname : address;
    };
    for (const { url, movedFrom } of change.add ?? [])
      if (movedFrom) await this.sessions.move(movedFrom.key.replace(/^\S+ /, ''), url);
    await this.siteList.change(change, known);
    const isDemoShop = ({ url }: ListedSite) => url.startsWith(`${origin}/demo-shop`);
    const list = this.siteList.from(origin)?.filter((site) => this.settings.demoShop || !isDemoShop(site)) ?? null;
    // The page may send requests to every site in the list that it is now given.
    await this.allowlist.connect(list?.map(({ url }) => url) ?? []);
    return list;
  }

  private services(origin: string) {
    const demoShop = this.settings.demoShop ? `${origin}/demo-shop` : null;
    return {
      demoShop,
      templates: this.settings.templatesUrl ?? demoShop,
      tips: this.settings.tipsUrl ?? demoShop,
    };
  }

  private siteOf(address: URL, origin: string): string {
    const services = Object.values(this.services(origin)).filter((service) => service !== null);
    const site = this.allowlist.siteOf(address, services);
    if (!site) throw new HttpError(403, { failure: 'notConnected' });
    return site;
  }

  private async openShopPage(asked: string, origin: string) {
    const address = new URL(webAddress(asked));
    return { frame: await this.shopPages.open(this.siteOf(address, origin), address, origin) };
  }

  private async relay(asked: SiteRequest, from: IncomingMessage, response: ServerResponse, origin: string) {
    const address = new URL(webAddress(asked.address));
    const site = this.siteOf(address, origin);
    const ownKey = this.guard.isOwn(address) && this.guard.key;
    const request = ownKey ? { ...asked, headers: { ...asked.headers, 'x-access-key': ownKey } } : asked;
    const send = () =>
      relay(request, this.settings.siteTimeout * 1000, this.sessions.of(site, asked.session, asked.login));
    const { body, ...answer } = await (asked.save ? this.saveQueue.enqueue(site, asked.save, send) : send());
    const headers = { 'content-type': 'application/octet-stream', 'cache-control': 'no-store' };
    const whole = Buffer.concat([Buffer.from(`${JSON.stringify(answer)}\n`), body]);
    return sendBody(from, response, headers, whole, answer.headers['content-type']);
  }
}
