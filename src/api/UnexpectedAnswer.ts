import { htmlToPlainText } from '../platform/htmlToPlainText';
import type { SiteResponse } from '../platform/siteRequest';

/** The shop's plug-in explains a refusal in `data`, often in a list. */
const firstIn = (body: unknown) => [Object(body).data].flat()[0];

/** The site's explanation of a refusal, which may hold HTML. WordPress and Odoo put it into a `message`. */
function explanationIn(body: unknown): string {
  const { message, error } = Object(body);
  const first = firstIn(body);
  const found = message ?? Object(error).message ?? Object(first).message ?? first;
  return typeof found === 'string' ? found : '';
}

/** WordPress answers 0 to somebody who isn't logged in. */
const isNotLoggedIn = (body: unknown) => body === 0;

/**
 * Sites also refuse with status 200: WordPress sends `success: false`, and Odoo an `error`. A `false` without an
 * explanation is no refusal: WordPress also sends it when a saved value was the same before.
 */
export function isRefusal(body: unknown): boolean {
  const { success, error, code, message } = Object(body);
  return (
    isNotLoggedIn(body) ||
    body === -1 ||
    (success === false && explanationIn(body) !== '') ||
    (code !== undefined && typeof message === 'string') ||
    typeof Object(error).message === 'string'
  );
}

const ENOUGH = 200;

/** The beginning of a site's answer as plain text, which the owner can pass on to whoever looks after the site. */
function wordsOf(text: string): string {
  const words = htmlToPlainText(text).replace(/\s+/g, ' ').trim();
  return words.length > ENOUGH ? `${words.slice(0, ENOUGH)}…` : words;
}

/** The cause `nothing` marks an empty answer, which some sites give for an option that was never saved. */
export function notFromPlugin(text?: string): Error {
  const words = wordsOf(text ?? '');
  return new Error(`The site answered something else than its plug-in does${words ? `: “${words}”` : '.'}`, {
    cause: text === '' ? 'nothing' : undefined,
  });
}

/** Thrown when a site answers with an error or a refusal. */
export class UnexpectedAnswer extends Error {
  readonly status: number;
  /** The site's own explanation; often empty. */
  readonly explanation: string;
  /** WordPress's code for the problem, such as `rest_cookie_invalid_nonce`. */
  readonly code: unknown;
  readonly needsLogin: boolean;

  /** `body` is the parsed answer, or its text if it couldn't be parsed. */
  constructor({ status, reason }: SiteResponse, body: unknown) {
    const explanation = explanationIn(body);
    const advice = explanation || (isNotLoggedIn(body) ? 'Please log in.' : typeof body === 'string' && wordsOf(body));
    super(
      (status === 200 && advice) ||
        `Unexpected response from server: (${status}) ${reason}${advice && `. ${advice}`}`.trimEnd(),
    );
    this.name = 'UnexpectedAnswer';
    this.status = status;
    this.explanation = explanation;
    this.code = Object(body).code ?? Object(firstIn(body)).code;
    // After PHP has printed a notice, a refusal comes with status 200, so the error's code counts, too.
    const isForbidden = status === 401 || status === 403 || /forbidden|not_logged_in/.test(String(this.code));
    this.needsLogin = isForbidden || isNotLoggedIn(body);
  }
}
