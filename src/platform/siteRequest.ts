import { callHost } from './host';
import { SiteError } from './SiteError';

/** What the page asks of a shop's site. The host sends it, exactly as it stands here, and keeps the site's cookies. */
export interface SiteRequest {
  /** The whole address, of a connected site, of the site being added or of a configured service. */
  address: string;
  method?: 'GET' | 'POST';
  headers?: Record<string, string>;
  body?: string;
  /** False sends and keeps no cookie. */
  session?: boolean;
  /** The host sends it only where no other window has saved the same document since. */
  save?: Save;
}

export interface Save {
  document: string;
  /** The revision at which the document was loaded. */
  since: number;
  window: string;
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
  /** After a save, the revision that it has brought. */
  saves?: number;
}

export type SiteRequester = (request: SiteRequest) => Promise<SiteResponse>;

const LINE_FEED = 10;

/** Rejects with a `SiteError` when no answer came; every answer of the site, whatever its status, is a result. */
export const siteRequest: SiteRequester = async (request) => {
  const response = await callHost('request', request);
  // One line that describes the answer, then the answer's own bytes.
  const whole = await response.arrayBuffer().catch(() => {
    throw new SiteError('hostAway');
  });
  const bytes = new Uint8Array(whole);
  const end = bytes.indexOf(LINE_FEED);
  return { ...JSON.parse(new TextDecoder().decode(bytes.subarray(0, end))), body: bytes.subarray(end + 1) };
};
