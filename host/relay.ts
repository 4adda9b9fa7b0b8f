import type { IncomingMessage, OutgoingHttpHeaders } from 'node:http';
import { isSameSite } from '../src/platform/isSameSite';
import type { SiteRequest, SiteResponse } from '../src/platform/siteRequest';
import { askSite, failureOf, NoAnswer } from './askSite';
import { readAll, redirectOf, unpacked } from './http';

const MAX_BYTES = 64 * 1024 * 1024;
const MAX_REDIRECTS = 10;
/** Limits answers that trickle in: a whole answer may take this many times as long as a site may be silent. */
const MAX_TIMEOUTS = 6;

export interface Session {
  /** The headers by which the site knows who asks. */
  headers(address: URL): OutgoingHttpHeaders;
  /** Keeps the cookies that the site has set. */
  keep(address: URL, cookies: string[]): Promise<void>;
}

/** Headers that the page can't set: the host derives them from the session, the connection and the body. */
const headersSetByHost =
  /^(host|cookie|connection|content-length|transfer-encoding|accept-encoding|expect|upgrade|te|trailer)$/i;

function headersFor({ headers = {} }: SiteRequest, session?: OutgoingHttpHeaders): OutgoingHttpHeaders {
  return {
    'user-agent': 'Mozilla/5.0 (compatible; Vantaro)',
    ...Object.fromEntries(Object.entries(headers).filter(([name]) => !headersSetByHost.test(name))),
    'accept-encoding': 'gzip',
    ...session,
  };
}

function headersOf({ headers }: IncomingMessage): Record<string, string> {
  const { 'set-cookie': _kept, 'content-encoding': _unpacked, ...shown } = headers;
  return Object.fromEntries(Object.entries(shown).map(([name, value]) => [name, String(value)]));
}

const operationIn = ({ pathname, search }: URL) => /[^/]*$/.exec(pathname.replace(/\/+$/, ''))![0] + search;

/**
 * Whether a POST may be sent again to the address to which it is redirected. It may where a site has moved to another
 * name or folder. Any other page could answer 200 as well, and a lost save would look saved.
 */
const leadsOn = (from: URL, to: URL) =>
  operationIn(from) === operationIn(to) && (from.protocol === 'http:' || to.protocol === 'https:');

/** Sends a request to a site and gives its answer, or throws `NoAnswer`. Redirects are followed within one site only. */
export async function relay(request: SiteRequest, timeout: number, session?: Session): Promise<SiteResponse> {
  let address = new URL(request.address);
  const over = AbortSignal.timeout(Math.ceil(timeout * MAX_TIMEOUTS));
  try {
    for (let redirects = 0; ; redirects++) {
      const headers = headersFor(request, session?.headers(address));
      const answer = await askSite(address, { ...request, headers }, timeout, over);
      await session?.keep(address, answer.headers['set-cookie'] ?? []);
      const next = redirectOf(answer, address);
      if (!next) {
        return {
          status: answer.statusCode ?? 0,
          reason: answer.statusMessage ?? '',
          headers: headersOf(answer),
          body: new Uint8Array(await readAll(unpacked(answer), MAX_BYTES, new NoAnswer('tooLarge'))),
          address: address.href,
        };
      }
      answer.destroy();
      if (!isSameSite(address, next) || (request.method === 'POST' && !leadsOn(address, next)))
        throw new NoAnswer('redirected', next.href);
      // A GET may be led back to its own address, with a cookie that it lacked.
      if (redirects === MAX_REDIRECTS || (request.method === 'POST' && next.href === address.href))
        throw new NoAnswer('circle');
      address = next;
    }
  } catch (error) {
    throw over.aborted ? new NoAnswer('timedOut') : failureOf(error as Error);
  }
}
