import { addressKey } from '../src/model/site';
import type { JsonFile } from './JsonFile';

/** The origin counts here, unlike in a site's key: whoever answers at another one gets nothing of this site. */
export const covers = (site: string, address: URL) => {
  const { origin, pathname } = new URL(site);
  return origin === address.origin && `${address.pathname}/`.startsWith(`${pathname.replace(/\/$/, '')}/`);
};

/** The sites to which this host sends requests: those that the owner has connected, and those being added. */
export class SiteAllowlist {
  private readonly connected: Set<string>;
  private readonly added = new Set<string>();

  constructor(private readonly file: JsonFile<string[]>) {
    this.connected = file.read((sites) => new Set(sites.map((site) => new URL(site) && site)));
  }

  add(site: string) {
    this.added.add(site);
  }

  async connect(sites: string[]) {
    const before = this.connected.size;
    for (const site of sites) this.connected.add(site);
    if (this.connected.size > before) await this.keep();
  }

  forget(site: string) {
    for (const sites of [this.added, this.connected])
      for (const it of sites) if (addressKey(it) === addressKey(site)) sites.delete(it);
    return this.keep();
  }

  keep() {
    return this.file.writeOrWarn([...this.connected]);
  }

  /** The site that an address belongs to. Where one site lies inside another, the inner one counts. */
  siteOf(address: URL, configured: string[]): string | undefined {
    const innermost = (sites: string[]) =>
      sites.filter((site) => covers(site, address)).sort((one, other) => other.length - one.length)[0];
    // Connected sites come first: an address that was only tried, such as "…/wp-admin", has no session of its own.
    return innermost([...this.connected]) ?? innermost([...this.added, ...configured]);
  }
}
