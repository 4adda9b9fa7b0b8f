import { callHost } from './host';
import { SiteError } from './SiteError';

/** A request to a shop's site. The host sends it unchanged, together with the site's cookies. */
export interface SiteRequest {
  /** The full address, which must belong to a connected site, a site being added or a configured service. */
  address: string;
  method?: 'GET' | 'POST';
  headers?: Record<string, string>;
  body?: string;
  /** Whether a POST does no harm if the site gets it twice. The host then sends it faster: see `askSite`. */
  isRepeatable?: boolean;
  /** If false, the host neither sends nor keeps cookies. */
  session?: boolean;
  /**
   * The name and the password that the site's server asks for before it answers at all, in the address that the owner has
   * typed: "https://user:password@shop.example". Those that the host keeps are meant without it.
   */
  login?: string;
  /** For requests that save a document: the host refuses them if another window has saved the same one since. */
  save?: Save;
}

/** What the host calls a part of the design. Each vendor has parts of their own. */
export const savedAs = (option: string, vendor: string) => `${option} ${vendor}`;

export interface Save {
  document: string;
  /** The revision at which the document was loaded. */
  since: number;
  window: string;
}

export interface SiteResponse {
  status: number;
  /** The reason phrase, such as "Not Found"; may be empty. */
  reason: string;
  /** Header names are in lower case. */
  headers: Record<string, string>;
  body: Uint8Array<ArrayBuffer>;
  /** The address that answered, after all redirects. */
  address: string;
}

export type SiteRequester = (request: SiteRequest) => Promise<SiteResponse>;

const LINE_FEED = 10;

/** Rejects with a `SiteError` only if no answer came. An answer with an error status is a result, too. */
export const siteRequest: SiteRequester = async (request) => {
  const response = await callHost('request', request);
  // The host describes the answer in one line of JSON, which the answer's own bytes follow.
  const whole = await response.arrayBuffer().catch(() => {
    throw new SiteError('hostAway');
  });
  const bytes = new Uint8Array(whole);
  const end = bytes.indexOf(LINE_FEED);
  return { ...JSON.parse(new TextDecoder().decode(bytes.subarray(0, end))), body: bytes.subarray(end + 1) };
};
