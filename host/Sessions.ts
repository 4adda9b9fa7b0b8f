import { CookieJar, type SerializedCookieJar } from 'tough-cookie';
import type { JsonFile } from './JsonFile';
import type { CookieKeeper } from './relay';

const emptyJar = () => new CookieJar(undefined, { rejectPublicSuffixes: false });

/** Keeps the cookies of each site in the host, where no page of the editor can read them. */
export class Sessions {
  private readonly jars: Map<string, CookieJar>;

  constructor(private readonly file: JsonFile<Record<string, SerializedCookieJar>>) {
    this.jars = file.read(
      (jars) => new Map(Object.entries(jars).map(([site, jar]) => [site, CookieJar.deserializeSync(jar)])),
    );
  }

  of(site: string): CookieKeeper {
    return {
      cookies: (address) => this.jars.get(site)?.getCookieStringSync(address.href),
      keep: async (address, cookies) => {
        if (cookies.length === 0) return;
        const jar = this.jars.get(site) ?? emptyJar();
        // `ignoreError` skips cookies that the site may not set, as browsers do.
        for (const cookie of cookies) jar.setCookieSync(cookie, address.href, { ignoreError: true });
        this.jars.set(site, jar);
        await this.write();
      },
    };
  }

  /** Acts as `document.cookie` of a site's page: sets `cookie` unless it is empty, and gives what scripts may read. */
  forScripts(site: string, page: string, cookie: string): string {
    const jar = this.jars.get(site) ?? emptyJar();
    if (cookie) {
      jar.setCookieSync(cookie, page, { http: false, ignoreError: true });
      this.jars.set(site, jar);
      void this.write();
    }
    return jar.getCookieStringSync(page, { http: false });
  }

  /** Without `site`, ends the sessions of all sites. */
  async end(site?: string) {
    if (site) this.jars.delete(site);
    else this.jars.clear();
    await this.write();
  }

  private write() {
    return this.file.writeOrWarn(Object.fromEntries([...this.jars].map(([site, jar]) => [site, jar.serializeSync()!])));
  }
}
