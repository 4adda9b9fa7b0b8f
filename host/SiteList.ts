import { siteKey } from '../src/model/site';
import type { ListChange, ListedSite } from '../src/platform/siteAccess';
import type { JsonFile } from './JsonFile';

/** The owner's list of connected sites, which all windows and devices share. */
export class SiteList {
  /** Null until the first site is added, and empty when the last one is removed: that owner is no newcomer. */
  private sites: ListedSite[] | null;

  constructor(private readonly file: JsonFile<ListedSite[] | null>) {
    const hasAddress = ({ url }: ListedSite) => typeof url === 'string' && URL.canParse(url, 'http://localhost');
    this.sites = file.read((sites) => sites?.filter(hasAddress) ?? null);
  }

  /** An added entry replaces the older entry of the same site. `known` turns an address into the one that is stored. */
  async change({ add = [], remove = [] }: ListChange, known: (address: string) => string): Promise<void> {
    if (add.length + remove.length === 0) return;
    const keyOf = ({ type, url }: ListedSite) => siteKey({ type, url: known(url) });
    const replaced = new Set([...add, ...remove].map(keyOf));
    const others = this.sites?.filter((site) => !replaced.has(keyOf(site))) ?? [];
    this.sites = [...others, ...add.map((site) => ({ ...site, url: known(site.url) }))];
    await this.file.writeOrWarn(this.sites);
  }

  from(origin: string): ListedSite[] | null {
    return this.sites?.map((site) => ({ ...site, url: site.url.replace(/^\//, `${origin}/`) })) ?? null;
  }
}
