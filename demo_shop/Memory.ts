/** Where a shop keeps what was saved. */
export interface Storage<Value> {
  read(): Value;
  write(value: Value): Promise<void>;
}

export interface Kept {
  /** JSON texts, by vendor and key. */
  options: Record<string, string>;
  /** Who is logged in, by the secret in their cookie. */
  sessions: Record<string, string>;
}

/** Throws where it is something else. */
export function asKept({ options, sessions }: Kept): Kept {
  const texts = [...Object.values(options), ...Object.values(sessions)];
  if (texts.some((text) => typeof text !== 'string')) throw new TypeError('What a shop keeps is made of texts.');
  return { options, sessions };
}

/** What a shop keeps. A change that its storage refuses, as on a full disk, didn't take place. */
export class Memory {
  private kept: Kept;
  private lastChange = Promise.resolve();

  constructor(private readonly storage: Storage<Kept>) {
    this.kept = storage.read();
  }

  get now(): Readonly<Kept> {
    return this.kept;
  }

  /** Changes come one after the other, each to what the one before has left. */
  change(edit: (next: Kept) => void): Promise<void> {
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
