import { CookieJar, type SerializedCookieJar } from 'tough-cookie';
import type { JsonFile } from './JsonFile';
import type { CookieKeeper } from './relay';

const emptyJar = () => new CookieJar(undefined, { rejectPublicSuffixes: false });

/** The cookies of each site, which no page of the editor ever sees. */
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
        // A cookie that its site may not set is left out, as browsers do.
        for (const cookie of cookies) jar.setCookieSync(cookie, address.href, { ignoreError: true });
        this.jars.set(site, jar);
        await this.write();
      },
    };
  }

  /** What the scripts of a site's page see as its cookies, after they have set this one, if any. */
  forScripts(site: string, page: string, cookie: string): string {
    const jar = this.jars.get(site) ?? emptyJar();
    if (cookie) {
      jar.setCookieSync(cookie, page, { http: false, ignoreError: true });
      this.jars.set(site, jar);
      void this.write();
    }
    return jar.getCookieStringSync(page, { http: false });
  }

  /** Of one site, or of all. */
  async end(site?: string) {
    if (site) this.jars.delete(site);
    else this.jars.clear();
    await this.write();
  }

  private write() {
    return this.file.writeOrWarn(Object.fromEntries([...this.jars].map(([site, jar]) => [site, jar.serializeSync()!])));
  }
}
