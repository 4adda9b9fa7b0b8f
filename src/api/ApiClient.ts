import { currentSite } from '../model/currentSite';
import { type Json, jsonText } from '../model/json';
import { platformPathPrefixes, type Site } from '../model/site';
import { SiteError } from '../platform/SiteError';
import { connectSites } from '../platform/siteAccess';
import { type SiteRequest, type SiteRequester, type SiteResponse, siteRequest } from '../platform/siteRequest';
import { parseAnswer } from './parseAnswer';
import { isRefusal, notFromPlugin, UnexpectedAnswer } from './UnexpectedAnswer';
import { type Parameters, urlEncoded } from './urlEncoded';

const headers = {
  'content-type': 'application/x-www-form-urlencoded; charset=utf-8',
  accept: 'application/json',
  withCredentials: 'true',
};

/** Operations are named as in "page&id=7", which continues the query of most platforms' addresses, but not of all. */
function operationAddress({ url, type }: Pick<Site, 'url' | 'type'>, operation: string) {
  const address = url + platformPathPrefixes[type] + operation;
  return address.includes('?') ? address : address.replace('&', '?');
}

/** Where a site begins that was asked for an operation, and answered at this address. Only a GET is led there. */
function placeOf(site: Site, operation: string, answered: string): string {
  const [path = ''] = operationAddress({ type: site.type, url: '' }, operation).split('?');
  const end = answered.lastIndexOf(path);
  const place = end < 0 ? site.url.replace(/^\w+:\/\/[^/]+/, new URL(answered).origin) : answered.slice(0, end);
  // Where nothing but the spelling differs, as in a name with an umlaut, the owner's is kept.
  return new URL(place).href === new URL(site.url).href ? site.url : place;
}

/**
 * JSON is UTF-8, also under the header of a server that names another character set for all its pages. Only a body that
 * can't be UTF-8 is read as the header says.
 */
function bodyText({ headers, body }: SiteResponse): string {
  const charset = /charset="?([\w-]+)/i.exec(headers['content-type'] ?? '')?.[1];
  const read = (label?: string, fatal = false) => {
    try {
      return new TextDecoder(label, { fatal }).decode(body);
    } catch {
      return undefined;
    }
  };
  return read('utf-8', true) ?? read(charset) ?? read()!;
}

const windowId = String(Math.random());

interface Answer {
  address: string;
  body: unknown;
  saves?: number;
}

/** One page of a list of WordPress. */
interface Listed {
  body: unknown;
  /** How many there are; a server in between may keep that to itself. */
  pages?: number;
}

/**
 * The way to the current site. Everything rejects in words for the owner, unless the site answers with JSON as asked.
 */
export class ApiClient {
  /** Sent with every form and every save. */
  readonly defaultParameters = new Map<string, string>();
  /** By which WordPress knows in its lists who is logged in, for each site. */
  private readonly nonces = new Map<string, string>();

  constructor(private readonly send: SiteRequester = siteRequest) {}

  /** Of a site that isn't connected yet. Also gives where it lies, since its address may only lead there. */
  async siteDetails(site: Site): Promise<{ place: string; body: unknown }> {
    const operation = 'site_details';
    try {
      const { address, body } = await this.answer(operation, { address: operationAddress(site, operation), headers });
      return { place: placeOf(site, operation, address), body };
    } catch (error) {
      if (!(error instanceof SiteError && error.address)) throw error;
      throw new SiteError(error.failure, placeOf(site, operation, error.address));
    }
  }

  /** The address at which a page is shown in the end. */
  async whereItLeads(page: string): Promise<string> {
    return (await this.exchange('page', { address: page, session: false })).address;
  }

  get(operation: string): Promise<unknown> {
    return this.ask(operation, { address: operationAddress(currentSite.site, operation), headers });
  }

  postForm(operation: string, parameters: Parameters = {}): Promise<unknown> {
    return this.post(operation, operationAddress(currentSite.site, operation), parameters);
  }

  /** The WordPress site behind the plug-in. */
  adminAjaxPost(action: string, parameters: Parameters = {}): Promise<unknown> {
    return this.post(action, `${currentSite.url}/wp-admin/admin-ajax.php?action=${action}`, parameters);
  }

  /** Lists what the user may see. To a guest, and where the site gives no nonce, that is what everybody may. */
  async wpRestGet(path: string, parameters: Parameters): Promise<Listed> {
    const { url } = currentSite;
    // This address answers whatever "Permalinks" are set to.
    const address = `${url}/?rest_route=/wp/v2/${path}&${urlEncoded(parameters)}`;
    const askWith = async (nonce?: string) => {
      const sent = nonce ? { ...headers, 'x-wp-nonce': nonce } : headers;
      const { body, headers: told } = await this.answer(path, { address, headers: sent });
      return { body, pages: Number(told['x-wp-totalpages']) || undefined };
    };
    return askWith(this.nonces.get(url) ?? (await this.newNonce(url))).catch(async (error) => {
      if (!(error instanceof UnexpectedAnswer) || error.code !== 'rest_cookie_invalid_nonce') throw error;
      return askWith(await this.newNonce(url));
    });
  }

  /** One ends with its session, and after a day. */
  private async newNonce(url: string): Promise<string | undefined> {
    this.nonces.delete(url);
    const operation = 'rest-nonce';
    const address = `${url}/wp-admin/admin-ajax.php?action=${operation}`;
    const text = await this.exchange(operation, { address }).then(
      ({ status, text }) => (status === 200 ? text : ''),
      (error) => {
        // The list would be waited for as long again.
        if (error instanceof SiteError && error.failure === 'timedOut') throw error;
        return '';
      },
    );
    // A guest is told "0". Notices may come before either.
    const nonce = /^\w{2,}$|[\da-f]{10}$/.exec(text)?.[0];
    if (nonce) this.nonces.set(url, nonce);
    return nonce;
  }

  /** Of a service that knows nothing of the shop. */
  plainGet(address: string): Promise<unknown> {
    return this.ask(new URL(address).pathname, { address, session: false });
  }

  /** The vendor whose part of the shop is worked on, and the one whose app, as they stand in each form. */
  get vendor(): string {
    return urlEncoded(Object.fromEntries(this.defaultParameters));
  }

  /** Replaces one part of the design on the site, unless another window has done so since (see `currentRevision`). */
  saveOption(option: string, data: Json, revision: number): Promise<Answer> {
    const isOdoo = currentSite.site.type === 'odoo';
    return this.answer('save_options', {
      address: operationAddress(currentSite.site, 'save_options'),
      method: 'POST',
      // The plug-in reads JSON under the content type of a form, too.
      headers: isOdoo ? { 'content-type': 'application/json', withCredentials: 'true' } : headers,
      // WordPress reads the body as a form, too, and would take "&action=" in a link for the name of an operation.
      body: jsonText({ option, data, ...Object.fromEntries(this.defaultParameters) }).replaceAll('&', '\\u0026'),
      session: !isOdoo,
      save: { document: `${option} ${this.vendor}`, since: revision, window: windowId },
    });
  }

  private post(operation: string, address: string, parameters: Parameters) {
    const body = urlEncoded({ ...parameters, ...Object.fromEntries(this.defaultParameters) });
    return this.ask(operation, { address, method: 'POST', headers, body });
  }

  private async ask(operation: string, request: SiteRequest): Promise<unknown> {
    return (await this.answer(operation, request)).body;
  }

  private async answer(operation: string, request: SiteRequest) {
    const { text, ...answer } = await this.exchange(operation, request);
    const body = parseAnswer(text);
    if (answer.status !== 200 || isRefusal(body)) throw new UnexpectedAnswer(answer, body ?? text);
    if (body === undefined) throw notFromPlugin(text);
    return { ...answer, body };
  }

  private async exchange(operation: string, request: SiteRequest): Promise<SiteResponse & { text: string }> {
    const { url } = currentSite;
    const answer = await this.send(request).catch(async (error) => {
      // Another window or device has removed the site, but here the owner still works on it.
      const isForgotten = error instanceof SiteError && error.failure === 'notConnected';
      if (!isForgotten || !url || !request.address.startsWith(url)) throw error;
      await connectSites([url]);
      return this.send(request);
    });
    // What else is asked and answered is nobody's business: a log gets passed on.
    console.debug(operation.replace(/[?&](?!id=).*/, ''), answer.status);
    // Each file of a plug-in may bring a byte-order mark, which counts as white space here.
    return { ...answer, text: bodyText(answer).trim() };
  }
}
