import { timingSafeEqual } from 'node:crypto';
import type { IncomingMessage, ServerResponse } from 'node:http';
import { hostname, networkInterfaces } from 'node:os';
import { Refusal } from './exchange';

const isLoopback = (name: string) => /^(localhost|127(\.\d+){3}|::1|\[::1\])$/.test(name);

/** Where other devices in the network reach this machine. */
export function networkAddresses(): string[] {
  const addresses = Object.values(networkInterfaces()).flatMap((list) => list ?? []);
  return addresses.filter((it) => !it.internal).map((it) => (it.family === 'IPv6' ? `[${it.address}]` : it.address));
}

/** As long as browsers keep one. It is renewed with each visit. */
const COOKIE_AGE = 400 * 24 * 60 * 60;

/** Decides who is answered: pages that came from here and, where other devices may ask, those that hold the key. */
export class Guard {
  /** Where the host listens. */
  port = 0;

  constructor(
    /** Null while only this machine can ask. */
    readonly key: string | null,
  ) {}

  static needsKey(host: string): boolean {
    return !isLoopback(host);
  }

  /** A name that somebody else made point here is none of ours. */
  isOwn(address: URL): boolean {
    if (address.protocol !== 'http:' || Number(address.port || 80) !== this.port) return false;
    if (isLoopback(address.hostname)) return true;
    const name = hostname().toLowerCase();
    return this.key !== null && [name, `${name}.local`, ...networkAddresses()].includes(address.hostname);
  }

  /** The own address under which the request came. */
  origin({ headers }: IncomingMessage): string {
    const address = `http://${headers.host}`;
    if (!URL.canParse(address) || !this.isOwn(new URL(address))) throw new Refusal(421);
    return new URL(address).origin;
  }

  /** Browsers say on whose behalf they ask. A page on the next port of this machine is another page, too. */
  refuseOtherPages({ headers }: IncomingMessage, origin: string) {
    const asking = headers['sec-fetch-site'] ?? 'none';
    const allowed = (asking === 'same-origin' || asking === 'none') && (headers.origin ?? origin) === origin;
    if (!allowed) throw new Refusal(403);
  }

  hasKey({ headers }: IncomingMessage): boolean {
    if (this.key === null) return true;
    const kept = headers.cookie?.split('; ').find((cookie) => cookie.startsWith(`${this.cookieName}=`));
    const given = Buffer.from(String(headers['x-access-key'] || kept?.split('=')[1]));
    const wanted = Buffer.from(this.key);
    return given.length === wanted.length && timingSafeEqual(given, wanted);
  }

  refuseWithoutKey(request: IncomingMessage) {
    if (!this.hasKey(request)) throw new Refusal(401, { failure: 'noAccess' });
  }

  /** Lets the browser keep the key where no script reads it. An iPhone empties what scripts keep after a week. */
  giveKey(response: ServerResponse) {
    if (this.key === null) return;
    const cookie = `${this.cookieName}=${this.key}; Path=/; Max-Age=${COOKIE_AGE}; HttpOnly; SameSite=Strict`;
    response.setHeader('set-cookie', cookie);
  }

  /** Cookies know no port, and another host may listen on the next one. */
  private get cookieName() {
    return `vantaro-${this.port}`;
  }
}
