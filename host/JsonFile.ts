import { existsSync, mkdirSync, readFileSync, renameSync } from 'node:fs';
import { open, rename } from 'node:fs/promises';
import { dirname } from 'node:path';

/** One value in a file that only its user can read. A crash leaves the old value or the new one, never half of it. */
export class JsonFile<Value> {
  private writing = Promise.resolve();

  constructor(
    private readonly path: string,
    private readonly empty: Value,
  ) {}

  read(): Value {
    if (!existsSync(this.path)) return this.empty;
    const text = readFileSync(this.path, 'utf8');
    try {
      return JSON.parse(text);
    } catch {
      renameSync(this.path, `${this.path}.damaged`);
      console.error(`${this.path} can't be read. It is kept as ${this.path}.damaged.`);
      return this.empty;
    }
  }

  /** Values are written one after the other, in the order of the calls. */
  write(value: Value): Promise<void> {
    const text = JSON.stringify(value);
    const written = this.writing.then(() => this.replace(text));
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
