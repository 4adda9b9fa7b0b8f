import type { IncomingMessage, ServerResponse } from 'node:http';

/** As long as browsers keep one. Each is renewed when it is used. */
const AGE = 400 * 24 * 60 * 60;

/** Also those that a shop's page or another program on this machine has planted beside ours. */
export const cookiesOf = ({ headers }: IncomingMessage, name: string): string[] =>
  (headers.cookie ?? '')
    .split('; ')
    .filter((cookie) => cookie.startsWith(`${name}=`))
    .map((cookie) => cookie.slice(name.length + 1));

/**
 * Cookies know no port: those of all programs on this machine come along, and as many as a shop's page cares to set.
 */
export const MAX_HEADERS = 1024 * 1024;

/**
 * For the browser to keep where no script reads it. An iPhone empties after a week what scripts keep. Chromium, when there
 * are too many cookies, drops those without priority first.
 */
export const giveCookie = (response: ServerResponse, name: string, value: string) =>
  response.appendHeader(
    'set-cookie',
    `${name}=${value}; Path=/; Max-Age=${AGE}; HttpOnly; SameSite=Strict; Priority=High`,
  );
