import { timingSafeEqual } from 'node:crypto';
import type { IncomingMessage } from 'node:http';
import { hostname, networkInterfaces } from 'node:os';
import { Refusal } from './exchange';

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
    if (!URL.canParse(address) || !this.isOwn(new URL(address))) throw new Refusal(421);
    return new URL(address).origin;
  }

  /** Browsers say on whose behalf they ask. A page on the next port of this machine is another page, too. */
  refuseOtherPages({ headers }: IncomingMessage, origin: string) {
    const asking = headers['sec-fetch-site'] ?? 'none';
    const allowed = (asking === 'same-origin' || asking === 'none') && (headers.origin ?? origin) === origin;
    if (!allowed) throw new Refusal(403);
  }

  refuseWithoutKey({ headers }: IncomingMessage) {
    if (this.key === null) return;
    const given = Buffer.from(String(headers['x-access-key'] ?? ''));
    const wanted = Buffer.from(this.key);
    if (given.length !== wanted.length || !timingSafeEqual(given, wanted))
      throw new Refusal(401, { failure: 'noAccess' });
  }
}
