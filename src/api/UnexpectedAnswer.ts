import { htmlToPlainText } from '../platform/htmlToPlainText';
import type { SiteResponse } from '../platform/siteRequest';

/** The shop's plug-in explains itself in `data`, often in a list. */
const firstIn = (body: unknown) => [Object(body).data].flat()[0];

/** WordPress and Odoo do so in a `message`. Each may hold HTML. */
function explanationIn(body: unknown): string {
  const { message, error } = Object(body);
  const first = firstIn(body);
  const found = message ?? Object(error).message ?? Object(first).message ?? first;
  return typeof found === 'string' ? found : '';
}

/** WordPress's answer to somebody who isn't logged in. */
const isStranger = (body: unknown) => body === 0;

/**
 * Sites also refuse under the status of success: WordPress says so in `success`, and Odoo sends an `error`. Without an
 * explanation it is none: WordPress has a plain `false` for what was saved unchanged, too.
 */
export function isRefusal(body: unknown): boolean {
  const { success, error, code, message } = Object(body);
  return (
    isStranger(body) ||
    body === -1 ||
    (success === false && explanationIn(body) !== '') ||
    (code !== undefined && typeof message === 'string') ||
    typeof Object(error).message === 'string'
  );
}

const ENOUGH = 200;

/** What an owner can pass on to whoever looks after the site: the beginning of its text. */
function wordsOf(text: string): string {
  const words = htmlToPlainText(text).replace(/\s+/g, ' ').trim();
  return words.length > ENOUGH ? `${words.slice(0, ENOUGH)}…` : words;
}

/** Some sites send nothing at all for what was never saved; the cause tells. */
export function notFromPlugin(text?: string): Error {
  const words = wordsOf(text ?? '');
  return new Error(`The site answered something else than its plug-in does${words ? `: “${words}”` : '.'}`, {
    cause: text === '' ? 'nothing' : undefined,
  });
}

/** The site answered, but not with what was asked for. */
export class UnexpectedAnswer extends Error {
  readonly status: number;
  /** In the site's own words; often there are none. */
  readonly explanation: string;
  /** WordPress's name for what is wrong. */
  readonly code: unknown;
  readonly needsLogin: boolean;

  /** `body` is what was read, or else the text that came. */
  constructor({ status, reason }: SiteResponse, body: unknown) {
    const explanation = explanationIn(body);
    const advice = explanation || (isStranger(body) ? 'Please log in.' : typeof body === 'string' && wordsOf(body));
    super(
      (status === 200 && advice) ||
        `Unexpected response from server: (${status}) ${reason}${advice && `. ${advice}`}`.trimEnd(),
    );
    this.name = 'UnexpectedAnswer';
    this.status = status;
    this.explanation = explanation;
    this.code = Object(body).code ?? Object(firstIn(body)).code;
    // After a notice that PHP has printed, a refusal comes with the status of success.
    const isForbidden = status === 401 || status === 403 || /forbidden|not_logged_in/.test(String(this.code));
    this.needsLogin = isForbidden || isStranger(body);
  }
}
