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
  headers: Record<string, string>;
  body: Uint8Array;
  /** The address that answered, after the redirects of a GET. */
  address: string;
}

/** Why no answer came. `redirected` is a POST that was sent elsewhere: it reached nothing. */
export type SiteFailure = 'notFound' | 'refused' | 'timedOut' | 'certificate' | 'redirected';

export class SiteError extends Error {
  constructor(
    readonly failure: SiteFailure,
    /** Where a redirected POST was sent. */
    readonly address?: string,
  ) {
    super(failure);
    this.name = 'SiteError';
  }
}

export type SiteRequester = (request: SiteRequest) => Promise<SiteResponse>;
