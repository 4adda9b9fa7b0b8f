import { htmlToPlainText } from '../platform/htmlToPlainText';
import type { SiteResponse } from '../platform/siteRequest';

/** The shop's plug-in explains a refusal in `data`, often in a list. */
const firstIn = (body: unknown) => [Object(body).data].flat()[0];

const isText = (value: unknown): value is string => typeof value === 'string' && value !== '';

/**
 * OpenCart's `error` is a text, or holds one for each problem. Odoo's has the reason in its `data`, beside a `message`
 * that is always the same.
 */
function reasonIn(error: unknown): string | undefined {
  if (isText(error)) return error;
  const { data, message } = Object(error);
  return [Object(data).message, message, ...Object.values(Object(error))].find(isText);
}

/** The site's explanation of a refusal, which may hold HTML. WordPress puts it into a `message`. */
function explanationIn(body: unknown): string {
  const { message, error } = Object(body);
  const first = firstIn(body);
  const found = message ?? reasonIn(error) ?? Object(first).message ?? first;
  return typeof found === 'string' ? found : '';
}

/** WordPress answers 0 to somebody who isn't logged in. */
const isNotLoggedIn = (body: unknown) => body === 0;

/**
 * Sites also refuse with status 200: WordPress sends `success: false`, Odoo and OpenCart an `error`. A `false` without
 * an explanation is no refusal: WordPress also sends it when a saved value was the same before.
 */
export function isRefusal(body: unknown): boolean {
  const { success, error, code, message } = Object(body);
  return (
    isNotLoggedIn(body) ||
    body === -1 ||
    (success === false && explanationIn(body) !== '') ||
    (code !== undefined && typeof message === 'string') ||
    reasonIn(error) !== undefined
  );
}

const ENOUGH = 200;

/** The beginning of a site's answer as plain text, which the owner can pass on to whoever looks after the site. */
function wordsOf(text: string): string {
  const words = htmlToPlainText(text).replace(/\s+/g, ' ').trim();
  return words.length > ENOUGH ? `${words.slice(0, ENOUGH)}…` : words;
}

const hasPasswordField = (text: string) => /<input\b[^>]*\btype=["']?password/i.test(text);

/**
 * For an answer without JSON. The cause `nothing` marks an empty one, which some sites give for an option that was never
 * saved.
 */
export function notFromPlugin(text?: string): Error {
  if (hasPasswordField(text ?? '')) return loggedOut();
  const words = wordsOf(text ?? '');
  return new Error(`The site answered something else than its plug-in does${words ? `: “${words}”` : '.'}`, {
    cause: text === '' ? 'nothing' : undefined,
  });
}

/** Why a site's server lets nobody through to the site, in words for the owner. */
function closedBecause({ status, headers = {} }: Answered): string | undefined {
  if (status === 503) return 'The site is under maintenance, or too busy to answer. Please try again later.';
  if (status === 401 && headers['www-authenticate'])
    return 'The site’s server asks for a password of its own. Add the site with it, as in https://user:password@shop.example';
}

type Answered = Pick<SiteResponse, 'status' | 'reason'> & Partial<SiteResponse>;

/** Thrown when a site answers with an error or a refusal. */
export class UnexpectedAnswer extends Error {
  readonly status: number;
  /** The site's own explanation; often empty. */
  readonly explanation: string;
  /** WordPress's code for the problem, such as `rest_cookie_invalid_nonce`. */
  readonly code: unknown;
  readonly needsLogin: boolean;
  /** Whether the answer came from the site's server, before the site itself was asked. */
  readonly isClosed: boolean;

  /** `body` is the parsed answer, or its text if it couldn't be parsed. */
  constructor(answer: Answered, body: unknown) {
    const { status, reason } = answer;
    const explanation = explanationIn(body);
    const closed = explanation ? undefined : closedBecause(answer);
    const words = typeof body === 'string' ? wordsOf(body) : '';
    const advice = explanation || (isNotLoggedIn(body) ? 'Please log in.' : words);
    super(
      closed ||
        (status === 200 && advice) ||
        `Unexpected response from server: (${status}) ${reason}${advice && `. ${advice}`}`.trimEnd(),
    );
    this.name = 'UnexpectedAnswer';
    this.status = status;
    this.explanation = explanation;
    this.code = Object(body).code ?? Object(firstIn(body)).code;
    // After PHP has printed a notice, a refusal comes with status 200, so the error's code counts, too.
    const isForbidden = status === 401 || status === 403 || /forbidden|not_logged_in/.test(String(this.code));
    this.isClosed = closed !== undefined;
    this.needsLogin = !this.isClosed && (isForbidden || isNotLoggedIn(body));
  }
}

/** Whether somebody who logs in, perhaps as another user, can do what has failed. */
export const needsLogin = (problem: unknown): boolean => problem instanceof UnexpectedAnswer && problem.needsLogin;

/** For a request that is larger than the site's server allows (status 413). */
export function tooLarge(body = ''): Error {
  const megabytes = Math.ceil(new Blob([body]).size / 100_000) / 10;
  return new Error(`The site’s server refuses uploads of ${megabytes} MB. Ask its host to allow larger ones.`);
}

export const loggedOut = () =>
  new UnexpectedAnswer({ status: 200, reason: '' }, { code: 'not_logged_in', message: 'Please log in again.' });

/** WordPress's "wp-login.php", Odoo's "/web/login", OpenCart's "route=account/login" and shops' "/my-account/". */
function isLoginPage(address: string): boolean {
  const { pathname, searchParams } = new URL(address);
  return /\b(log-?in|my-account)\b/i.test(`${pathname} ${searchParams.get('route')}`);
}

/** For a request that the site has led to the page at `address`, in place of an answer. */
export const ledToPage = (address: string): Error => (isLoginPage(address) ? loggedOut() : notFromPlugin(address));
