import { callHost } from './host';

/** What the page asks of a shop's site. The host sends it, exactly as it stands here, and keeps the site's cookies. */
export interface SiteRequest {
  /** The whole address, of a connected site, of the site being added or of a configured service. */
  address: string;
  method?: 'GET' | 'POST';
  headers?: Record<string, string>;
  body?: string;
  /** False sends and keeps no cookie. */
  session?: boolean;
}

export interface SiteResponse {
  status: number;
  /** The reason phrase, as "Not Found"; empty where the site gave none. */
  reason: string;
  /** The names are in lower case. */
  headers: Record<string, string>;
  body: Uint8Array<ArrayBuffer>;
  /** The address that answered, after the redirects of a GET. */
  address: string;
}

/** Why no answer came, in words for the shop's owner. */
const failures = {
  notFound: 'There is no site at this address.',
  refused: 'The site can’t be reached.',
  timedOut: 'The site took too long to answer.',
  certificate: 'The site’s certificate is not valid, so the connection would not be safe.',
  redirected: 'The site has moved to another address.',
  tooLarge: 'The site’s answer is too large.',
  notConnected: 'This address belongs to no connected site.',
  noAccess: 'Open the link that was printed when the application was started.',
  hostAway: 'The application’s host is not running.',
};
/** `redirected` is a POST that was sent elsewhere, or a GET that was sent to a foreign site: it reached nothing. */
export type SiteFailure = keyof typeof failures;

export class SiteError extends Error {
  constructor(
    readonly failure: SiteFailure,
    /** The new address, where the failure is `redirected`. */
    readonly address?: string,
  ) {
    super(address ? `${failures[failure]} (${address})` : failures[failure]);
    this.name = 'SiteError';
  }
}

export type SiteRequester = (request: SiteRequest) => Promise<SiteResponse>;

const LINE_FEED = 10;

/** Rejects with a `SiteError` when no answer came; every answer of the site, whatever its status, is a result. */
export const siteRequest: SiteRequester = async (request) => {
  const response = await callHost('request', request).catch(() => {
    throw new SiteError('hostAway');
  });
  if (!response.ok) {
    const { failure, address } = await response.json().catch(() => ({ failure: 'hostAway' }));
    throw new SiteError(failure, address);
  }
  // One line that describes the answer, then the answer's own bytes.
  const bytes = new Uint8Array(await response.arrayBuffer());
  const end = bytes.indexOf(LINE_FEED);
  return { ...JSON.parse(new TextDecoder().decode(bytes.subarray(0, end))), body: bytes.subarray(end + 1) };
};
