import type { SiteResponse } from '../platform/siteRequest';

/** The site answered, but not with what was asked for. */
export class UnexpectedAnswer extends Error {
  readonly status: number;
  /** What the site wrote, where it was JSON. */
  readonly body: unknown;

  constructor({ status, reason }: SiteResponse, body: unknown) {
    super(`Unexpected response from server: (${status}) ${reason || 'The site gave no reason.'}`);
    this.name = 'UnexpectedAnswer';
    this.status = status;
    this.body = body;
  }
}
