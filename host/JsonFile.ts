import { existsSync, mkdirSync, readFileSync, renameSync } from 'node:fs';
import { open, rename } from 'node:fs/promises';
import { dirname } from 'node:path';

const whyUnwritable = ({ code, message }: NodeJS.ErrnoException): string => {
  if (code === 'ENOSPC') return 'The disk is full. Please make room.';
  if (code === 'EACCES' || code === 'EROFS' || code === 'EPERM')
    return 'This user may not write to the data folder. Please allow it, or choose another one with DATA_DIR.';
  return `The data folder can't be written: ${message}.`;
};

/** Says in words for the owner why something isn't kept. */
export class Unwritable extends Error {}

/** One value in a file that only its user can read. A crash leaves the old value or the new one, never half of it. */
export class JsonFile<Value> {
  private writing = Promise.resolve();

  constructor(
    private readonly path: string,
    private readonly empty: Value,
  ) {}

  get exists(): boolean {
    return existsSync(this.path);
  }

  /** What `understand` throws at counts as damaged, too: a hand or an older version may have left anything. */
  read<Result>(understand: (value: Value) => Result): Result {
    if (!this.exists) return understand(this.empty);
    const text = readFileSync(this.path, 'utf8');
    try {
      return understand(JSON.parse(text));
    } catch {
      renameSync(this.path, `${this.path}.damaged`);
      console.error(`${this.path} can't be read. It is kept as ${this.path}.damaged.`);
      return understand(this.empty);
    }
  }

  /** For what is in use already, and would only be missed after the next start. */
  async writeOrWarn(value: Value): Promise<void> {
    await this.write(value).catch(({ message }) => {
      console.error(`${message} Until then, logins and new sites last until Vantaro stops. (${this.path})`);
    });
  }

  /** Values are written one after the other, in the order of the calls. Rejects with `Unwritable`. */
  write(value: Value): Promise<void> {
    const text = JSON.stringify(value);
    const written = this.writing
      .then(() => this.replace(text))
      .catch((error) => {
        throw new Unwritable(whyUnwritable(error));
      });
    this.writing = written.catch(() => {});
    return written;
  }

  private async replace(text: string) {
    mkdirSync(dirname(this.path), { recursive: true, mode: 0o700 });
    const fresh = `${this.path}.new`;
    const file = await open(fresh, 'w', 0o600);
    try {
      await file.writeFile(text);
      await file.sync();
    } finally {
      await file.close();
    }
    await rename(fresh, this.path);
  }
}
