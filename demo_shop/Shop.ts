import { randomBytes } from 'node:crypto';
import type { Memory } from './Memory';
import type { Uploads } from './website/Uploads';

const person = (id: number, role: string, first_name: string, last_name: string) => ({
  id,
  role,
  first_name,
  last_name,
  email: `${first_name.toLowerCase()}@shop.example`,
});

/** All accounts of the demo shop. They share one password. */
export const users = {
  demo: person(1, 'administrator', 'Dana', 'Moor'),
  editor: person(2, 'editor', 'Eli', 'Ward'),
  vendor: person(21, 'wcfm_vendor', 'Vera', 'Lund'),
  manager: person(22, 'shop_manager', 'Milo', 'Berg'),
  customer: person(31, 'customer', 'Chris', 'Hale'),
};
export type UserName = keyof typeof users;

const SESSION = 'tarnwick_session';
/** Stands for the shop's own address in saved texts. */
const HERE = '{shop}';

export class Shop {
  constructor(
    private readonly memory: Memory,
    readonly uploads: Uploads,
  ) {}

  /** The value that was saved under a key. A vendor's app has the values of the shop's app until its own are saved. */
  option(key: string, site: string, vendorApp = ''): unknown {
    const { options } = this.memory.now;
    const text = options[`${vendorApp}/${key}`] ?? options[`/${key}`];
    if (text === undefined) return undefined;
    try {
      return JSON.parse(text.replaceAll(HERE, site));
    } catch {
      return text;
    }
  }

  /**
   * Saves a value with a placeholder for the shop's own address, because a phone loads its pictures from another
   * address.
   */
  async save(key: string, value: unknown, site: string, vendorApp = '') {
    const text = typeof value === 'string' ? value : JSON.stringify(value ?? null);
    await this.memory.change(({ options }) => {
      options[`${vendorApp}/${key}`] = text.replaceAll(site, HERE);
    });
  }

  user(cookies = ''): UserName | undefined {
    const secret = new RegExp(`(?:^|; )${SESSION}=([^;]+)`).exec(cookies)?.[1] ?? '';
    const { sessions } = this.memory.now;
    return Object.hasOwn(sessions, secret) ? (sessions[secret] as UserName) : undefined;
  }

  /** Returns the cookie of a new session. */
  async logIn(user: UserName): Promise<string> {
    const secret = randomBytes(16).toString('base64');
    await this.memory.change(({ sessions }) => {
      sessions[secret] = user;
    });
    return `${SESSION}=${secret}; Path=/; Max-Age=1209600; HttpOnly`;
  }

  async logOut(cookies = ''): Promise<string> {
    await this.memory.change(({ sessions }) => {
      for (const secret of Object.keys(sessions)) if (cookies.includes(secret)) delete sessions[secret];
    });
    return `${SESSION}=; Path=/; Max-Age=0`;
  }
}
