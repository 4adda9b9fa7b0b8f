/** Where a demo shop stores its data, such as a file. */
export interface ShopStorage {
  read(): StoredShop;
  write(shop: StoredShop): Promise<void>;
}

export interface StoredShop {
  /** JSON texts under "VENDOR/KEY". For uploads: the files in base64, under their names. */
  options: Record<string, string>;
  /** The names of logged-in users, by the secret in their session cookie. */
  sessions: Record<string, string>;
}

/** Checks stored data after it was read. Throws if it contains anything but texts. */
export function checkStoredShop({ options, sessions }: StoredShop): StoredShop {
  const texts = [...Object.values(options), ...Object.values(sessions)];
  if (texts.some((text) => typeof text !== 'string')) throw new TypeError('What a shop keeps is made of texts.');
  return { options, sessions };
}

/** The data of a demo shop. If the storage refuses a change, as on a full disk, the data stays as it was. */
export class Memory {
  private kept: StoredShop;
  private lastChange = Promise.resolve();

  constructor(private readonly storage: ShopStorage) {
    this.kept = storage.read();
  }

  get now(): Readonly<StoredShop> {
    return this.kept;
  }

  /** Applies changes one after the other, so that none overwrites another. */
  change(edit: (next: StoredShop) => void): Promise<void> {
    const changed = this.lastChange.then(async () => {
      const next = { options: { ...this.kept.options }, sessions: { ...this.kept.sessions } };
      edit(next);
      await this.storage.write(next);
      this.kept = next;
    });
    this.lastChange = changed.catch(() => {});
    return changed;
  }
}
