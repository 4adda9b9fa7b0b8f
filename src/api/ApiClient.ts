import { currentSite } from '../model/currentSite';
import { type Json, jsonText } from '../model/json';
import { parseDesign } from '../model/parseDesign';
import { platformPathPrefixes, type Site } from '../model/site';
import { SiteError } from '../platform/SiteError';
import { connectSites } from '../platform/siteAccess';
import { type SiteRequest, type SiteRequester, type SiteResponse, siteRequest } from '../platform/siteRequest';
import { formText, type Parameters } from './formText';
import { isRefusal, notFromPlugin, UnexpectedAnswer } from './UnexpectedAnswer';

const headers = {
  'content-type': 'application/x-www-form-urlencoded; charset=utf-8',
  accept: 'application/json',
  withCredentials: 'true',
};

/** Operations are named as in "page&id=7", which continues the query of most platforms' addresses, but not of all. */
function operationAddress({ url, type }: Site, operation: string) {
  const address = url + platformPathPrefixes[type] + operation;
  return address.includes('?') ? address : address.replace('&', '?');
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

function jsonIn(text: string): unknown {
  try {
    return parseDesign(text);
  } catch {
    return undefined;
  }
}

const thisWindow = String(Math.random());

interface Answer {
  address: string;
  body: unknown;
  saves?: number;
}

/** The way to the current site. Everything rejects in words for the owner, unless the site answers with JSON as asked. */
export class ApiClient {
  /** Sent with every form and every save. */
  readonly defaultParameters = new Map<string, string>();

  constructor(private readonly send: SiteRequester = siteRequest) {}

  /** Of a site that isn't connected yet. Also gives the address that answered, to which the typed one may only lead. */
  siteDetails(site: Site): Promise<Answer> {
    const operation = 'site_details';
    return this.answer(operation, { address: operationAddress(site, operation), headers });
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

  wpRestGet(path: string, parameters: Parameters): Promise<unknown> {
    return this.ask(path, { address: `${currentSite.url}/wp-json/wp/v2/${path}?${formText(parameters)}`, headers });
  }

  /** Of a service that knows nothing of the shop. */
  plainGet(address: string): Promise<unknown> {
    return this.ask(new URL(address).pathname, { address, session: false });
  }

  /** The vendor whose part of the shop is worked on, and the one whose app, as they stand in each form. */
  get vendor(): string {
    return formText(Object.fromEntries(this.defaultParameters));
  }

  /** Replaces one part of the design on the site, unless another window has done so since (see `savesSoFar`). */
  saveOption(option: string, data: Json, since: number): Promise<Answer> {
    const isOdoo = currentSite.site.type === 'odoo';
    return this.answer('save_options', {
      address: operationAddress(currentSite.site, 'save_options'),
      method: 'POST',
      // The plug-in reads JSON under the content type of a form, too.
      headers: isOdoo ? { 'content-type': 'application/json', withCredentials: 'true' } : headers,
      // WordPress reads the body as a form, too, and would take "&action=" in a link for the name of an operation.
      body: jsonText({ option, data, ...Object.fromEntries(this.defaultParameters) }).replaceAll('&', '\\u0026'),
      session: !isOdoo,
      save: { document: `${option} ${this.vendor}`, since, window: thisWindow },
    });
  }

  private post(operation: string, address: string, parameters: Parameters) {
    const body = formText({ ...parameters, ...Object.fromEntries(this.defaultParameters) });
    return this.ask(operation, { address, method: 'POST', headers, body });
  }

  private async ask(operation: string, request: SiteRequest): Promise<unknown> {
    return (await this.answer(operation, request)).body;
  }

  private async answer(operation: string, request: SiteRequest): Promise<Answer> {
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
    const text = bodyText(answer).trim();
    const body = jsonIn(text);
    if (answer.status !== 200 || isRefusal(body)) throw new UnexpectedAnswer(answer, body);
    if (body === undefined) throw notFromPlugin(text ? undefined : 'nothing');
    return { address: answer.address, body, saves: answer.saves };
  }
}
