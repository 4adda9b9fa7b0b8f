import type { IncomingMessage, ServerResponse } from 'node:http';
import { sendBody } from '../host/sendBody';
import { type Platform, platformPathPrefixes } from '../src/model/site';
import { templateLists } from './design/templates';
import { sendFilm } from './films/films';
import { type Fault, injectFault } from './injectFault';
import { Memory, type ShopStorage } from './Memory';
import { type Answer, type Call, operations } from './operations';
import { drawPicture } from './pictures/drawPicture';
import { Shop } from './Shop';
import { pictureAt } from './stock/storeData';
import { Uploads } from './website/Uploads';
import { showWebsite } from './website/website';
import { giveNonce, restList } from './wordPress';

type Operation = (call: Call, name: string) => Answer | Promise<Answer>;

const notFound: Answer = { status: 404, body: { code: 'not_found', message: 'Nothing was found here.' } };

const plugIn: Operation = (call, name) => (Object.hasOwn(operations, name) ? operations[name]!(call) : notFound);

const templates: Operation = ({ site }, name) =>
  Object.hasOwn(templateLists, name) ? { body: templateLists[name]!((picture) => pictureAt(site, picture)) } : notFound;

/**
 * The functions that answer requests, by path. Longer prefixes come first: "tarnwick-" also matches "tarnwick-blog-".
 */
const routes: { prefix: string; platform: Platform; answer: Operation }[] = [
  ...(Object.entries(platformPathPrefixes) as [Platform, string][])
    .filter(([, prefix]) => prefix !== '')
    .map(([platform, prefix]) => ({ prefix, platform, answer: plugIn })),
  // WordPress has no "/wp-json/" if its permalinks are set to "Plain", so the shop answers here.
  { prefix: '/?rest_route=/wp/v2/', platform: 'woocommerce' as const, answer: restList },
  { prefix: '/wp-admin/admin-ajax.php?action=rest-nonce', platform: 'woocommerce' as const, answer: giveNonce },
  { prefix: '/blog/wp-json/wp/v2/', platform: 'woocommerce' as const, answer: (call: Call) => restList(call, 'tips') },
  { prefix: '/orlenby/templates/main/', platform: 'woocommerce' as const, answer: templates },
].sort((one, other) => other.prefix.length - one.prefix.length);

/** Reads a form or JSON, whatever the content type says, as the plug-in does. */
async function bodyOf(request: IncomingMessage): Promise<Record<string, unknown>> {
  let body = '';
  for await (const chunk of request.setEncoding('utf8')) body += chunk;
  const form = Object.fromEntries(new URLSearchParams(body));
  // WordPress finds its `action` also in JSON that comes as a form, even inside a text.
  const { action } = request.headers['content-type']?.includes('form') ? form : {};
  return body.startsWith('{') ? { ...JSON.parse(body), action } : form;
}

function send(response: ServerResponse, { status = 200, body, headers }: Answer) {
  response.writeHead(status, { 'content-type': 'application/json; charset=UTF-8', ...headers });
  response.end(Buffer.isBuffer(body) ? body : JSON.stringify(body));
}

function sendPicture(request: IncomingMessage, response: ServerResponse, name: string) {
  const drawn = drawPicture(name);
  if (!drawn) return response.writeHead(404).end();
  const headers = { 'content-type': 'image/svg+xml', 'cache-control': 'max-age=3600' };
  return sendBody(request, response, headers, Buffer.from(drawn));
}

/**
 * Reads the shop's name, its address and the path from a request. `moved` is true after a redirect that a test has
 * ordered.
 */
function placeOf({ url = '', headers }: IncomingMessage) {
  const [, name = '', moved, path = ''] = /^\/(demo-shop(?:-[a-z0-9-]+)?)(\/moved)?(\/.*)?$/.exec(url) ?? [];
  return { name, site: `http://${headers.host}/${name}`, path, moved: moved !== undefined };
}

/** The name of the picture at a path. Odoo has addresses of its own for the pictures of categories. */
function pictureIn(path: string): string | undefined {
  const category = /^\/web\/image\?.*\bid=(\d+)/.exec(path)?.[1];
  return category ? `categories/${category}` : /^\/pictures\/(.+?)(?:-\d+x\d+)?\.svg$/.exec(path)?.[1];
}

class OpenShop {
  private readonly shop: Shop;
  /** Faults that a test has ordered, by the name of an operation or list. "*" stands for all of them. */
  private faults: Record<string, Fault> = {};

  constructor(
    storage: ShopStorage,
    uploads: ShopStorage,
    private readonly password: string,
  ) {
    this.shop = new Shop(new Memory(storage), new Uploads(new Memory(uploads)));
  }

  async answer(request: IncomingMessage, response: ServerResponse) {
    const { site, path, moved } = placeOf(request);
    const route = routes.find(({ prefix }) => path.startsWith(prefix));
    const visit = { site, path, shop: this.shop, password: this.password };
    if (!route && (await showWebsite(visit, request, response))) return;
    const body = await bodyOf(request);
    if (path === '/faults') {
      this.faults = body as Record<string, Fault>;
      return response.end();
    }
    if (!route) return send(response, notFound);
    // WordPress takes the action from the body rather than from the address, and answers like this if there is none.
    if (body.action && route.prefix.startsWith('/wp-admin/')) return send(response, { status: 400, body: 0 });
    // Splits "page&id=7" or "image_files?&page=2" into the operation's name and its parameters.
    const [, name = '', query] = /^([\w-]*)(.*)$/s.exec(path.slice(route.prefix.length))!;
    // Only POST may save. Otherwise a picture's address in a design could change the shop.
    if (name === 'save_options' && request.method !== 'POST') return send(response, { status: 405, body: 0 });
    const fault = this.faults[name] ?? this.faults['*'];
    if (fault && !moved && (await injectFault(fault, response, `${site}/moved${path}`))) return;
    const call = {
      shop: this.shop,
      platform: route.platform,
      site,
      values: { ...Object.fromEntries(new URLSearchParams(query)), ...body },
      cookies: request.headers.cookie,
      nonce: request.headers['x-wp-nonce']?.toString(),
      password: this.password,
    };
    send(response, await route.answer(call, name));
  }
}

/**
 * A site that answers like the plug-in of a real shop, for the platform whose addresses are used. The first shop is at
 * `/demo-shop`, others are at `/demo-shop-NAME`.
 */
export function createDemoShop(storageFor: (name: string) => ShopStorage, password: string) {
  const shops = new Map<string, OpenShop>();
  return async (request: IncomingMessage, response: ServerResponse) => {
    const { name, path } = placeOf(request);
    if (!name) return send(response, notFound);
    const picture = pictureIn(path);
    if (picture) return sendPicture(request, response, picture);
    const [, film] = /^\/pictures\/films\/(.+)$/.exec(path) ?? [];
    if (film) return sendFilm(request, response, film);
    const shop = shops.get(name) ?? new OpenShop(storageFor(name), storageFor(`uploads-of-${name}`), password);
    shops.set(name, shop);
    await shop.answer(request, response);
  };
}
