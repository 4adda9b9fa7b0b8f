import { existsSync, mkdirSync, readFileSync, renameSync } from 'node:fs';
import { open, rename } from 'node:fs/promises';
import { dirname } from 'node:path';

const whyUnwritable = ({ code, message }: NodeJS.ErrnoException): string => {
  if (code === 'ENOSPC') return 'The disk is full. Please make room.';
  if (code === 'EACCES' || code === 'EROFS' || code === 'EPERM')
    return 'This user may not write to the data folder. Please allow it, or choose another one with DATA_DIR.';
  return `The data folder can't be written: ${message}.`;
};

/** Thrown when a file can't be written, with a message that tells the owner why. */
export class Unwritable extends Error {}

/** A JSON file that only its user can read. After a crash it holds the old value or the new one, never half of it. */
export class JsonFile<Value> {
  private writing = Promise.resolve();

  constructor(
    private readonly path: string,
    private readonly empty: Value,
  ) {}

  get exists(): boolean {
    return existsSync(this.path);
  }

  /** Gives what `understand` makes of the stored value. When that throws, the file counts as damaged and is renamed. */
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

  /** Only logs a failure: the host still has the value in memory, so it is missing only after a restart. */
  async writeOrWarn(value: Value): Promise<void> {
    await this.write(value).catch(({ message }) => {
      console.error(`${message} Until then, logins and new sites last until Vantaro stops. (${this.path})`);
    });
  }

  /** Writes values one after the other, in the order of the calls. Rejects with `Unwritable`. */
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
