import { randomBytes } from 'node:crypto';
import type { Uploads } from './website/Uploads';

/** Where a shop keeps what was saved. */
export interface Storage<Value> {
  read(): Value;
  write(value: Value): Promise<void>;
}

export interface Kept {
  /** JSON texts, by vendor and key. */
  options: Record<string, string>;
  /** Who is logged in, by the secret in their cookie. */
  sessions: Record<string, UserName>;
}

/** Throws where it is something else. */
export function asKept({ options, sessions }: Kept): Kept {
  const texts = [...Object.values(options), ...Object.values(sessions)];
  if (texts.some((text) => typeof text !== 'string')) throw new TypeError('What a shop keeps is made of texts.');
  return { options, sessions };
}

const person = (id: number, role: string, first_name: string, last_name: string) => ({
  id,
  role,
  first_name,
  last_name,
  email: `${first_name.toLowerCase()}@shop.example`,
});

/** Everybody who has an account here. The password is the same for all. */
export const users = {
  demo: person(1, 'administrator', 'Dana', 'Moor'),
  editor: person(2, 'editor', 'Eli', 'Ward'),
  vendor: person(21, 'wcfm_vendor', 'Vera', 'Lund'),
  manager: person(22, 'shop_manager', 'Milo', 'Berg'),
  customer: person(31, 'customer', 'Chris', 'Hale'),
};
export type UserName = keyof typeof users;

const SESSION = 'tarnwick_session';
/** Stands for the shop's own address in what was saved. */
const HERE = '{shop}';

/** One shop: what its owner saved, and who is logged in. */
export class Shop {
  private readonly kept: Kept;

  constructor(
    private readonly storage: Storage<Kept>,
    readonly uploads: Uploads,
  ) {
    this.kept = structuredClone(storage.read());
  }

  /** What was saved under a key. A vendor's own app begins with the design of the shop's. */
  option(key: string, site: string, vendorApp = ''): unknown {
    const { options } = this.kept;
    const text = options[`${vendorApp}/${key}`] ?? options[`/${key}`];
    if (text === undefined) return undefined;
    try {
      return JSON.parse(text.replaceAll(HERE, site));
    } catch {
      return text;
    }
  }

  /** The shop's own address is left open: a phone that loads the design sees the pictures under another one. */
  async save(key: string, value: unknown, site: string, vendorApp = '') {
    const text = typeof value === 'string' ? value : JSON.stringify(value ?? null);
    const { options } = this.kept;
    const place = `${vendorApp}/${key}`;
    const before = options[place];
    options[place] = text.replaceAll(site, HERE);
    await this.storage.write(this.kept).catch((error) => {
      // What found no room on the disk must not look saved until the program stops.
      if (before === undefined) delete options[place];
      else options[place] = before;
      throw error;
    });
  }

  user(cookies = ''): UserName | undefined {
    const secret = new RegExp(`(?:^|; )${SESSION}=([^;]+)`).exec(cookies)?.[1] ?? '';
    return Object.hasOwn(this.kept.sessions, secret) ? this.kept.sessions[secret] : undefined;
  }

  /** The cookie of a new session. */
  async logIn(user: UserName): Promise<string> {
    const secret = randomBytes(16).toString('base64');
    this.kept.sessions[secret] = user;
    await this.storage.write(this.kept);
    return `${SESSION}=${secret}; Path=/; Max-Age=1209600; HttpOnly`;
  }

  async logOut(cookies = ''): Promise<string> {
    for (const secret of Object.keys(this.kept.sessions)) {
      if (cookies.includes(secret)) delete this.kept.sessions[secret];
    }
    await this.storage.write(this.kept);
    return `${SESSION}=; Path=/; Max-Age=0`;
  }
}
