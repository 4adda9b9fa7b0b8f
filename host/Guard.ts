import { timingSafeEqual } from 'node:crypto';
import type { IncomingMessage, ServerResponse } from 'node:http';
import { hostname, networkInterfaces } from 'node:os';
import { cookiesOf, giveCookie } from './cookies';
import { HttpError } from './http';

const isLoopback = (name: string) => /^(localhost|127(\.\d+){3}|::1|\[::1\])$/.test(name);

export function networkAddresses(): string[] {
  const addresses = Object.values(networkInterfaces()).flatMap((list) => list ?? []);
  return addresses.filter((it) => !it.internal).map((it) => (it.family === 'IPv6' ? `[${it.address}]` : it.address));
}

/** Refuses requests from foreign pages and, where other devices can connect, those without the access key. */
export class Guard {
  /** The host's port; 0 until it listens. */
  port = 0;

  constructor(
    /** The access key for other devices; null while only this machine can connect. */
    readonly key: string | null,
  ) {}

  static needsKey(host: string): boolean {
    return !isLoopback(host);
  }

  /** Whether an address leads to this host. A foreign domain that resolves to this machine doesn't count. */
  isOwn(address: URL): boolean {
    if (address.protocol !== 'http:' || Number(address.port || 80) !== this.port) return false;
    if (isLoopback(address.hostname)) return true;
    const name = hostname().toLowerCase();
    return this.key !== null && [name, `${name}.local`, ...networkAddresses()].includes(address.hostname);
  }

  /** The origin at which the request reached this host. Throws if its `host` header names another machine. */
  origin({ headers }: IncomingMessage): string {
    const address = `http://${headers.host}`;
    if (!URL.canParse(address) || !this.isOwn(new URL(address))) throw new HttpError(421);
    return new URL(address).origin;
  }

  /** Refuses pages from other ports of this machine, too: browsers call them `same-site`, not `same-origin`. */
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

  /** All ports of a machine share their cookies, so each cookie's name holds the port of its host. */
  cookie(name: string): string {
    return `vantaro-${this.port}-${name}`;
  }
}
