import type { SiteResponse } from '../platform/siteRequest';

/** WordPress explains itself in `message`, the shop's plug-in in the first entry of `data`. Either may hold HTML. */
function explanationIn(body: unknown): string {
  const { message, data } = Object(body);
  const found = message ?? Object(Object(data)[0]).message;
  return typeof found === 'string' ? found : '';
}

export const notFromPlugin = () => new Error('The site answered something else than its plug-in does.');

/** The site answered, but not with what was asked for. */
export class UnexpectedAnswer extends Error {
  readonly status: number;
  /** In the site's own words; often there are none. */
  readonly explanation: string;

  constructor({ status, reason }: SiteResponse, body: unknown) {
    const explanation = explanationIn(body);
    super(`Unexpected response from server: (${status}) ${reason}${explanation && `. ${explanation}`}`.trimEnd());
    this.name = 'UnexpectedAnswer';
    this.status = status;
    this.explanation = explanation;
  }
}
