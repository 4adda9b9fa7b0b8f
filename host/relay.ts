import http, { type IncomingMessage } from 'node:http';
import https from 'node:https';
import { isSameSite } from '../src/platform/isSameSite';
import type { SiteFailure } from '../src/platform/SiteError';
import type { SiteRequest, SiteResponse } from '../src/platform/siteRequest';
import { readAll, redirectOf, unpacked } from './http';

const MAX_BYTES = 64 * 1024 * 1024;
const MAX_REDIRECTS = 10;
/** Limits answers that trickle in: a whole answer may take this many times as long as a site may be silent. */
const MAX_TIMEOUTS = 6;

export class NoAnswer extends Error {
  constructor(
    readonly failure: SiteFailure,
    readonly address?: string,
  ) {
    super(failure);
  }
}

export interface Session {
  /** The headers by which the site knows who asks. */
  headers(address: URL): http.OutgoingHttpHeaders;
  /** Keeps the cookies that the site has set. */
  keep(address: URL, cookies: string[]): Promise<void>;
}

export function failureOf(error: NodeJS.ErrnoException): NoAnswer {
  const code = error.code ?? '';
  if (error instanceof NoAnswer) return error;
  if (code === 'ETIMEDOUT') return new NoAnswer('timedOut');
  if (code === 'ENOTFOUND' || code === 'EAI_AGAIN') return new NoAnswer('notFound');
  if (/CERT|SELF_SIGNED|UNABLE_TO_/.test(code)) return new NoAnswer('certificate');
  return new NoAnswer('refused');
}

/** Headers that the page can't set: the host derives them from the session, the connection and the body. */
const headersSetByHost =
  /^(host|cookie|connection|content-length|transfer-encoding|accept-encoding|expect|upgrade|te|trailer)$/i;

function headersFor({ headers = {} }: SiteRequest, session?: http.OutgoingHttpHeaders): http.OutgoingHttpHeaders {
  return {
    'user-agent': 'Mozilla/5.0 (compatible; Vantaro)',
    ...Object.fromEntries(Object.entries(headers).filter(([name]) => !headersSetByHost.test(name))),
    'accept-encoding': 'gzip',
    ...session,
  };
}

function send(address: URL, request: SiteRequest, session: http.OutgoingHttpHeaders | undefined, timeout: number) {
  return new Promise<IncomingMessage>((resolve, reject) => {
    let answer: IncomingMessage | undefined;
    const sent = (address.protocol === 'https:' ? https : http).request(address, {
      method: request.method ?? 'GET',
      headers: headersFor(request, session),
      agent: false,
      timeout,
    });
    const giveUp = () => (answer ?? sent).destroy(new NoAnswer('timedOut'));
    const end = setTimeout(giveUp, timeout * MAX_TIMEOUTS);
    sent.on('timeout', giveUp);
    sent.on('close', () => clearTimeout(end));
    sent.on('error', reject);
    sent.on('response', (received) => {
      answer = received;
      resolve(received);
    });
    sent.end(request.method === 'POST' ? request.body : undefined);
  });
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
  try {
    for (let redirects = 0; ; redirects++) {
      const answer = await send(address, request, session?.headers(address), timeout);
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
    throw failureOf(error as Error);
  }
}
