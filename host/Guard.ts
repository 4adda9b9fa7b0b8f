import { timingSafeEqual } from 'node:crypto';
import type { IncomingMessage, ServerResponse } from 'node:http';
import { hostname, networkInterfaces } from 'node:os';
import { cookiesOf, giveCookie } from './cookies';
import { HttpError } from './http';

const isLoopback = (name: string) => /^(localhost|127(\.\d+){3}|::1|\[::1\])$/.test(name);

/** Where other devices in the network reach this machine. */
export function networkAddresses(): string[] {
  const addresses = Object.values(networkInterfaces()).flatMap((list) => list ?? []);
  return addresses.filter((it) => !it.internal).map((it) => (it.family === 'IPv6' ? `[${it.address}]` : it.address));
}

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
    if (!URL.canParse(address) || !this.isOwn(new URL(address))) throw new HttpError(421);
    return new URL(address).origin;
  }

  /** Browsers say on whose behalf they ask. A page on the next port of this machine is another page, too. */
  refuseCrossOrigin({ headers }: IncomingMessage, origin: string) {
    const asking = headers['sec-fetch-site'] ?? 'none';
    const allowed = (asking === 'same-origin' || asking === 'none') && (headers.origin ?? origin) === origin;
    if (!allowed) throw new HttpError(403);
  }

  hasKey(request: IncomingMessage): boolean {
    if (this.key === null) return true;
    const wanted = Buffer.from(this.key);
    const given = [String(request.headers['x-access-key'] ?? ''), ...cookiesOf(request, this.cookie('key'))];
    return given
      .map((key) => Buffer.from(key))
      .some((key) => key.length === wanted.length && timingSafeEqual(key, wanted));
  }

  refuseWithoutKey(request: IncomingMessage) {
    if (!this.hasKey(request)) throw new HttpError(401, { failure: 'noAccess' });
  }

  giveKey(response: ServerResponse) {
    if (this.key !== null) giveCookie(response, this.cookie('key'), this.key);
  }

  /** Cookies know no port, and another host may listen on the next one. */
  cookie(name: string): string {
    return `vantaro-${this.port}-${name}`;
  }
}
