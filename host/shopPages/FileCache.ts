import type { IncomingHttpHeaders, IncomingMessage } from 'node:http';
import { Readable } from 'node:stream';
import { NoAnswer } from '../askSite';
import { readAll, type SiteAnswer } from '../http';

const MAX_BYTES = 32 * 1024 * 1024;
const LARGEST = 2 * 1024 * 1024;
const FRESH = 10 * 60 * 1000;

const isFile = /^(image|font)\/|css|javascript/i;
const isUnkept = /no-|private|max-age=0/i;

/** Keeps files that all pages of a shop need. Browsers may not: they would use them for the next shop at this port. */
export class FileCache {
  private readonly files = new Map<string, { headers: IncomingHttpHeaders; bytes: Buffer; until: number }>();
  private size = 0;

  find(address: URL, { method, headers }: IncomingMessage): SiteAnswer | undefined {
    const file = this.files.get(address.href);
    const isAsked = method === 'GET' && !headers.range && headers['cache-control'] !== 'no-cache';
    return file && isAsked && file.until > Date.now() ? this.answer(file) : undefined;
  }

  /** Reads the answer to store it, and gives a copy that can still be read. */
  async keep(address: URL, { method }: IncomingMessage, answer: SiteAnswer): Promise<SiteAnswer> {
    const { 'content-type': type = '', 'cache-control': rule = '', ...rest } = answer.headers;
    const mayBeKept = isFile.test(type) && !isUnkept.test(rule) && (rule || rest['last-modified']);
    const isSmall = Number(rest['content-length'] ?? 0) <= LARGEST;
    if (method !== 'GET' || answer.statusCode !== 200 || !mayBeKept || !isSmall) return answer;
    const bytes = await readAll(answer, MAX_BYTES, new NoAnswer('tooLarge'));
    const file = { headers: answer.headers, bytes, until: Date.now() + FRESH };
    this.drop(address.href);
    this.files.set(address.href, file);
    this.size += bytes.length;
    for (const oldest of this.files.keys()) {
      if (this.size <= MAX_BYTES) break;
      this.drop(oldest);
    }
    return this.answer(file);
  }

  private drop(address: string) {
    this.size -= this.files.get(address)?.bytes.length ?? 0;
    this.files.delete(address);
  }

  private answer({ headers, bytes }: { headers: IncomingHttpHeaders; bytes: Buffer }): SiteAnswer {
    return Object.assign(Readable.from([bytes]), { statusCode: 200, headers });
  }
}
