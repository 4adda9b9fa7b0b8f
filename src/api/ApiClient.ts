import { currentSite } from '../model/currentSite';
import { type Json, jsonText } from '../model/json';
import { platformPathPrefixes, type Site, wordPressPlatforms } from '../model/site';
import { isSameSite } from '../platform/isSameSite';
import { windowId } from '../platform/openWindows';
import { SiteError } from '../platform/SiteError';
import { connectSites } from '../platform/siteAccess';
import { type SiteRequest, type SiteRequester, type SiteResponse, savedAs, siteRequest } from '../platform/siteRequest';
import { parseAnswer } from './parseAnswer';
import { isRefusal, ledToPage, notFromPlugin, tooLarge, UnexpectedAnswer } from './UnexpectedAnswer';
import { type Parameters, urlEncoded } from './urlEncoded';

const headers = {
  'content-type': 'application/x-www-form-urlencoded; charset=utf-8',
  accept: 'application/json',
  withCredentials: 'true',
};

/** The address of an operation such as "page&id=7". Where the address has no `?` yet, the first `&` becomes one. */
function operationAddress({ url, type }: Pick<Site, 'url' | 'type'>, operation: string) {
  const address = url + platformPathPrefixes[type] + operation;
  return address.includes('?') ? address : address.replace('&', '?');
}

/** The site's base address, taken from the address that answered an operation, possibly after redirects. */
function baseAddressOf(site: Site, operation: string, answered: string): string {
  const [path = ''] = operationAddress({ type: site.type, url: '' }, operation).split('?');
  const end = answered.lastIndexOf(path);
  const place = end < 0 ? site.url.replace(/^\w+:\/\/[^/]+/, new URL(answered).origin) : answered.slice(0, end);
  // Keeps the owner's spelling of the same address, as in a domain name with an umlaut.
  return new URL(place).href === new URL(site.url).href ? site.url : place;
}

/**
 * Reads JSON as UTF-8, whatever the header says: some servers name another character set for all their pages. The
 * header counts only if the body can't be UTF-8.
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

/** One page of a list from WordPress. */
interface ListPage {
  body: unknown;
  /** The number of pages in the whole list; undefined if a server in between removes that header. */
  pages?: number;
}

/** Sends requests to the current site. They reject with a message for the owner, unless the site answers with JSON. */
export class ApiClient {
  /** Parameters that every form and every save contains. They tell the site whose app is designed: see `openDesign`. */
  defaultParameters: Readonly<Record<string, string>> = {};
  /** The login with which the site was last seen to mean the designed app. Null until then. */
  checkedLogin: Promise<string | undefined> | null = null;
  /** The nonce of each site, by the site's address. It tells WordPress's REST interface who is logged in. */
  private readonly nonces = new Map<string, string>();

  constructor(private readonly send: SiteRequester = siteRequest) {}

  /** Asks a site that isn't connected yet. `place` is its base address, to which the given one may only redirect. */
  async siteDetails(site: Site, login?: string): Promise<{ place: string; body: unknown }> {
    const operation = 'site_details';
    try {
      const { address, body } = await this.answer(operation, {
        address: operationAddress(site, operation),
        headers,
        login,
      });
      return { place: baseAddressOf(site, operation, address), body };
    } catch (error) {
      if (!(error instanceof SiteError && error.address)) throw error;
      throw new SiteError(error.failure, baseAddressOf(site, operation, error.address));
    }
  }

  /** The address of a page after all redirects. */
  async finalAddress(page: string, login?: string): Promise<string> {
    return (await this.exchange('page', { address: page, session: false, login })).address;
  }

  /** The current site's design. `place` is the site's base address, which is a new one if the site has moved. */
  async designDetails(): Promise<{ place: string; body: unknown }> {
    const operation = 'design_app_details';
    const { site } = currentSite;
    const asked = operationAddress(site, operation);
    const { address, body } = await this.post(operation, asked);
    return { place: address === asked ? site.url : baseAddressOf(site, operation, address), body };
  }

  get(operation: string): Promise<unknown> {
    return this.ask(operation, { address: operationAddress(currentSite.site, operation), headers });
  }

  async postForm(operation: string, parameters: Parameters = {}): Promise<unknown> {
    return (await this.post(operation, operationAddress(currentSite.site, operation), parameters)).body;
  }

  /** Calls an action of the shop's WordPress site by its full name. */
  async adminAjaxPost(action: string, parameters: Parameters = {}): Promise<unknown> {
    return (await this.post(action, `${currentSite.url}/wp-admin/admin-ajax.php?action=${action}`, parameters)).body;
  }

  /** Lists what the logged-in user may see, or only what is public if the site gives no nonce. */
  async wpRestGet(path: string, parameters: Parameters): Promise<ListPage> {
    const { url } = currentSite;
    // `rest_route` works with every setting of WordPress's "Permalinks".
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

  /**
   * Tells logins apart, which all windows share. It also changes twice a day. Undefined for a guest, and on sites without
   * WordPress, whose vendors have no apps of their own.
   */
  async login(): Promise<string | undefined> {
    const { type, url } = currentSite.site;
    return wordPressPlatforms.includes(type!) ? this.newNonce(url).catch(() => undefined) : undefined;
  }

  /** A nonce is valid until its session ends, at most for a day. */
  private async newNonce(url: string): Promise<string | undefined> {
    this.nonces.delete(url);
    const operation = 'rest-nonce';
    const address = `${url}/wp-admin/admin-ajax.php?action=${operation}`;
    const text = await this.exchange(operation, { address }).then(
      ({ status, text }) => (status === 200 ? text : ''),
      (error) => {
        // After this timeout, the request for the list would time out, too.
        if (error instanceof SiteError && error.failure === 'timedOut') throw error;
        return '';
      },
    );
    // WordPress answers a guest with "0" in place of a nonce. Notices of plug-ins may stand before the answer.
    const nonce = /^\w{2,}$|[\da-f]{10}$/.exec(text)?.[0];
    if (nonce) this.nonces.set(url, nonce);
    return nonce;
  }

  /** For services outside the shop, which get none of its cookies. */
  plainGet(address: string): Promise<unknown> {
    return this.ask(new URL(address).pathname, { address, session: false });
  }

  /** Replaces one part of the open design on the site, unless another window has saved that part since `revision`. */
  saveOption(option: string, data: Json, revision: number, vendor: string): Promise<unknown> {
    const isOdoo = currentSite.site.type === 'odoo';
    return this.ask('save_options', {
      address: operationAddress(currentSite.site, 'save_options'),
      method: 'POST',
      // Except on Odoo, the plug-in reads this JSON under the content type of a form.
      headers: isOdoo ? { 'content-type': 'application/json', withCredentials: 'true' } : headers,
      // WordPress reads the body as a form, too, so "&action=" inside a link would run another operation.
      body: jsonText({ option, data, ...this.defaultParameters }).replaceAll('&', '\\u0026'),
      session: !isOdoo,
      save: { document: savedAs(option, vendor), since: revision, window: windowId },
    });
  }

  private post(operation: string, address: string, parameters: Parameters = {}) {
    const body = urlEncoded({ ...parameters, ...this.defaultParameters });
    // All other forms ask for something, or end the login.
    const isRepeatable = operation !== 'login';
    return this.answer(operation, { address, method: 'POST', headers, body, isRepeatable });
  }

  private async ask(operation: string, request: SiteRequest): Promise<unknown> {
    return (await this.answer(operation, request)).body;
  }

  private async answer(operation: string, request: SiteRequest) {
    const { text, ...answer } = await this.exchange(operation, request);
    if (answer.status === 413) throw tooLarge(request.body);
    const body = parseAnswer(text);
    if (answer.status !== 200 || isRefusal(body)) throw new UnexpectedAnswer(answer, body ?? text);
    if (body === undefined) throw notFromPlugin(text);
    return { ...answer, body };
  }

  private async exchange(operation: string, request: SiteRequest): Promise<SiteResponse & { text: string }> {
    const { url } = currentSite;
    const answer = await this.send(request).catch(async (error) => {
      const { failure, address } = error as Partial<SiteError>;
      if (address && isSameSite(new URL(address), new URL(request.address))) throw ledToPage(address);
      // Another window or device may have removed the site from the host, but the owner still works on it here.
      if (failure !== 'notConnected' || !url || !request.address.startsWith(url)) throw error;
      await connectSites([url]);
      return this.send(request);
    });
    // The log leaves out parameters (except ids) and answers, since an owner may pass it on.
    console.debug(operation.replace(/[?&](?!id=).*/, ''), answer.status);
    // `trim` also removes the byte-order marks that a plug-in's files may add.
    return { ...answer, text: bodyText(answer).trim() };
  }
}
