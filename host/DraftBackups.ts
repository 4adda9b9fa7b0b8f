import { randomBytes } from 'node:crypto';
import type { IncomingMessage, ServerResponse } from 'node:http';
import { cookiesOf, giveCookie } from './cookies';
import type { JsonFile } from './JsonFile';

/** Keeps a copy of each device's drafts, since browsers may empty their storage. */
export class DraftBackups {
  private readonly files = new Map<string, JsonFile<unknown[]>>();

  constructor(private readonly stored: (name: string) => JsonFile<unknown[]>) {}

  /** Stores the drafts in `keep`, or without `keep` gives what the same device has stored. A cookie identifies it. */
  async exchange(keep: unknown[] | undefined, cookie: string, request: IncomingMessage, response: ServerResponse) {
    const known = cookiesOf(request, cookie).find((device) => /^[0-9a-f]{32}$/.test(device) && this.of(device).exists);
    if (!keep) return known ? this.of(known).read((drafts) => [...drafts]) : [];
    if (known || keep.length > 0) {
      const device = known ?? randomBytes(16).toString('hex');
      giveCookie(response, cookie, device);
      await this.of(device).write(keep);
    }
    return [];
  }

  private of(device: string): JsonFile<unknown[]> {
    const file = this.files.get(device) ?? this.stored(`drafts-${device}`);
    this.files.set(device, file);
    return file;
  }
}
