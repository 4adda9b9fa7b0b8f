import { siteKey } from '../src/model/site';
import type { ListChange, ListedSite } from '../src/platform/siteAccess';
import type { JsonFile } from './JsonFile';

/** The connected sites as the owner sees them, in every window and on every device. */
export class SiteList {
  /** Null until the first one is there. Who has removed them all is no newcomer any more. */
  private sites: ListedSite[] | null;

  constructor(private readonly file: JsonFile<ListedSite[] | null>) {
    this.sites = file.read((sites) => sites?.filter(({ url }) => URL.canParse(url, 'http://localhost')) ?? null);
  }

  /** What is added takes the place of what was the same site. `known` gives the address under which a site is kept. */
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
