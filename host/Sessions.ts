import querystring from 'node:querystring';
import { CookieJar, type SerializedCookieJar } from 'tough-cookie';
import { addressKey } from '../src/model/site';
import type { JsonFile } from './JsonFile';
import type { Session } from './relay';

interface Kept {
  jar: CookieJar;
  /**
   * An address with the name and the password that the site's server asks for before it answers at all, as in
   * "https://user:password@shop.example".
   */
  login?: string;
}
type StoredSession = SerializedCookieJar & Pick<Kept, 'login'>;

const emptyJar = () => new CookieJar(undefined, { rejectPublicSuffixes: false });

// A "%" that stands for no letter is one, as in browsers.
const basic = ({ username, password }: URL) =>
  `Basic ${Buffer.from([username, password].map(querystring.unescape).join(':')).toString('base64')}`;

/** Keeps the cookies and passwords of each site in the host, where no page of the editor can read them. */
export class Sessions {
  private readonly kept: Map<string, Kept>;

  constructor(private readonly file: JsonFile<Record<string, StoredSession>>) {
    const read = ({ login, ...jar }: StoredSession) => ({ jar: CookieJar.deserializeSync(jar), login });
    this.kept = file.read((stored) => new Map(Object.entries(stored).map(([site, session]) => [site, read(session)])));
  }

  /**
   * For one request and its redirects. Without cookies, the site takes it for one of somebody who isn't logged in.
   * `typed` is a login that counts in place of the one that is kept.
   */
  of(site: string, hasCookies = true, typed?: string): Session {
    // An answer may come after a logout. Its cookies go into this jar, which is in use no longer then.
    const { jar, login: kept } = this.sessionOf(site);
    const login = typed ?? kept;
    return {
      headers: (address) => {
        const cookie = hasCookies && jar.getCookieStringSync(address.href);
        // A password that was typed for https never crosses the network readable.
        const isSafe = address.protocol === 'https:' || login?.startsWith('http:');
        return { ...(cookie && { cookie }), ...(login && isSafe && { authorization: basic(new URL(login)) }) };
      },
      keep: async (address, cookies) => {
        if (!hasCookies || cookies.length === 0) return;
        // `ignoreError` skips cookies that the site may not set, as browsers do.
        for (const cookie of cookies) jar.setCookieSync(cookie, address.href, { ignoreError: true });
        await this.write();
      },
    };
  }

  /** Acts as `document.cookie` of a site's page: sets `cookie` unless it is empty, and gives what scripts may read. */
  forScripts(site: string, page: string, cookie: string): string {
    const { jar } = this.sessionOf(site);
    if (cookie) {
      jar.setCookieSync(cookie, page, { http: false, ignoreError: true });
      void this.write();
    }
    return jar.getCookieStringSync(page, { http: false });
  }

  /** Keeps the name and the password in the address `login`. */
  keepLogin(site: string, login: string): Promise<void> {
    return this.keep(site, { ...this.sessionOf(site), login });
  }

  /** Lets a site that has moved keep its session. */
  async move(from: string, to: string) {
    const session = this.kept.get(addressKey(from));
    // A guest has nothing to take along, and may be logged in at the new address.
    if (!session || (!session.login && session.jar.serializeSync()?.cookies.length === 0)) return;
    this.kept.delete(addressKey(from));
    await this.keep(to, session);
  }

  /** Logs out of a site or, without one, of all. The passwords that servers ask for stay. */
  async end(site?: string) {
    for (const key of site ? [addressKey(site)] : this.kept.keys()) {
      const login = this.kept.get(key)?.login;
      if (login) this.kept.set(key, { jar: emptyJar(), login });
      else this.kept.delete(key);
    }
    await this.write();
  }

  async forget(site: string) {
    this.kept.delete(addressKey(site));
    await this.write();
  }

  private sessionOf(site: string): Kept {
    const session = this.kept.get(addressKey(site)) ?? { jar: emptyJar() };
    this.kept.set(addressKey(site), session);
    return session;
  }

  private async keep(site: string, session: Kept) {
    this.kept.set(addressKey(site), session);
    await this.write();
  }

  private write() {
    const sessions = [...this.kept].map(([site, { jar, login }]) => [site, { ...jar.serializeSync()!, login }]);
    return this.file.writeOrWarn(Object.fromEntries(sessions));
  }
}
