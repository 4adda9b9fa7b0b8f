import type { IncomingMessage, ServerResponse } from 'node:http';

/** As long as browsers keep one. Each is renewed when it is used. */
const AGE = 400 * 24 * 60 * 60;

export const cookieOf = ({ headers }: IncomingMessage, name: string) =>
  headers.cookie
    ?.split('; ')
    .find((cookie) => cookie.startsWith(`${name}=`))
    ?.slice(name.length + 1);

/** For the browser to keep where no script reads it. An iPhone empties after a week what scripts keep. */
export const giveCookie = (response: ServerResponse, name: string, value: string) =>
  response.appendHeader('set-cookie', `${name}=${value}; Path=/; Max-Age=${AGE}; HttpOnly; SameSite=Strict`);
