import type { IncomingMessage, ServerResponse } from 'node:http';

/** In seconds: 400 days, the longest that browsers keep a cookie. */
const AGE = 400 * 24 * 60 * 60;

/** Gives all cookies of this name: a shop's page or another program on this machine may have planted more than ours. */
export const cookiesOf = ({ headers }: IncomingMessage, name: string): string[] =>
  (headers.cookie ?? '')
    .split('; ')
    .filter((cookie) => cookie.startsWith(`${name}=`))
    .map((cookie) => cookie.slice(name.length + 1));

/** In bytes. Each request brings the cookies of all programs on this machine, and of all shops' pages. */
export const MAX_HEADERS = 1024 * 1024;

/**
 * Stores a value where no script can read it. Safari on an iPhone deletes after a week what scripts have stored. When
 * there are too many cookies, Chromium first drops those without priority.
 */
export const giveCookie = (response: ServerResponse, name: string, value: string) =>
  response.appendHeader(
    'set-cookie',
    `${name}=${value}; Path=/; Max-Age=${AGE}; HttpOnly; SameSite=Strict; Priority=High`,
  );
