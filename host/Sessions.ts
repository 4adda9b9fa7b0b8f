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
  /** The login before that. It counts again if the server refuses the new one. */
  former?: string;
}
type StoredSession = SerializedCookieJar & Pick<Kept, 'login'>;

const emptyJar = () => new CookieJar(undefined, { rejectPublicSuffixes: false });

/** A site keeps its session when it moves to https or gets a "www". */
const keyOf = (site: string) => addressKey(site).replace('//www.', '//');

export const withoutLogin = (address: string) => address.replace(/^(\w+:\/\/)[^/?#]*@/, '$1');

// A "%" that stands for no letter is one, as in browsers.
const basic = ({ username, password }: URL) =>
  `Basic ${Buffer.from([username, password].map(querystring.unescape).join(':')).toString('base64')}`;

/** Keeps the cookies and passwords of each site in the host, where no page of the editor can read them. */
export class Sessions {
  private readonly kept: Map<string, Kept>;

  constructor(private readonly file: JsonFile<Record<string, StoredSession>>) {
    this.kept = file.read(
      (sessions) =>
        new Map(
          Object.entries(sessions).map(([site, { login, ...jar }]) => [
            keyOf(site),
            { jar: CookieJar.deserializeSync(jar), login },
          ]),
        ),
    );
  }

  /** Without cookies, the site takes a request for one of somebody who isn't logged in. */
  of(site: string, hasCookies = true): Session {
    return {
      headers: (address) => {
        const { jar, login } = this.sessionOf(site);
        const cookie = hasCookies && jar.getCookieStringSync(address.href);
        // A password that was typed for https never crosses the network readable.
        const isSafe = address.protocol === 'https:' || login?.startsWith('http:');
        return { ...(cookie && { cookie }), ...(login && isSafe && { authorization: basic(new URL(login)) }) };
      },
      learn: async (address, { statusCode = 0, headers }) => {
        const session = this.sessionOf(site);
        const isRefused = session.former && statusCode === 401 && headers['www-authenticate'];
        if (isRefused) session.login = session.former;
        if (isRefused || statusCode < 300) session.former = undefined;
        const cookies = (hasCookies && headers['set-cookie']) || [];
        // `ignoreError` skips cookies that the site may not set, as browsers do.
        for (const cookie of cookies) session.jar.setCookieSync(cookie, address.href, { ignoreError: true });
        if (isRefused || cookies.length > 0) await this.keep(site, session);
      },
    };
  }

  /** Acts as `document.cookie` of a site's page: sets `cookie` unless it is empty, and gives what scripts may read. */
  forScripts(site: string, page: string, cookie: string): string {
    const session = this.sessionOf(site);
    if (cookie) {
      session.jar.setCookieSync(cookie, page, { http: false, ignoreError: true });
      void this.keep(site, session);
    }
    return session.jar.getCookieStringSync(page, { http: false });
  }

  /** Keeps the name and the password in an address, if it has any, and gives the address without them. */
  async takeLogin(address: string): Promise<string> {
    const site = withoutLogin(address);
    const { jar, login } = this.sessionOf(site);
    if (site !== address && login !== address) await this.keep(site, { jar, login: address, former: login });
    return site;
  }

  /** Lets a site that has moved keep its session. */
  async move(from: string, to: string) {
    const session = this.kept.get(keyOf(from));
    if (!session) return;
    this.kept.delete(keyOf(from));
    await this.keep(to, session);
  }

  /** Logs out of a site or, without one, of all. The passwords that servers ask for stay. */
  async end(site?: string) {
    for (const key of site ? [keyOf(site)] : this.kept.keys()) {
      const login = this.kept.get(key)?.login;
      if (login) this.kept.set(key, { jar: emptyJar(), login });
      else this.kept.delete(key);
    }
    await this.write();
  }

  /** Ends a site's session, unless a connected site has the same one, such as that without "www". */
  async forget(site: string, connected: Set<string>) {
    if ([...connected].some((it) => keyOf(it) === keyOf(site))) return;
    this.kept.delete(keyOf(site));
    await this.write();
  }

  private sessionOf(site: string): Kept {
    return this.kept.get(keyOf(site)) ?? { jar: emptyJar() };
  }

  private async keep(site: string, session: Kept) {
    this.kept.set(keyOf(site), session);
    await this.write();
  }

  private write() {
    const sessions = [...this.kept].map(([site, { jar, login }]) => [site, { ...jar.serializeSync()!, login }]);
    return this.file.writeOrWarn(Object.fromEntries(sessions));
  }
}
