import type { ServerResponse } from 'node:http';
import type { Memory } from '../Memory';

const types: Record<string, string> = {
  avif: 'image/avif',
  gif: 'image/gif',
  jpeg: 'image/jpeg',
  jpg: 'image/jpeg',
  png: 'image/png',
  webp: 'image/webp',
  mp4: 'video/mp4',
  webm: 'video/webm',
};
export const uploadedTypes = Object.keys(types).map((ending) => `.${ending}`);

export const isVideo = (name: string) => /\.(mp4|webm)$/.test(name);

/** The number in the name of an uploaded file: 7 in "sofa-7.jpg". No two files have the same one. */
export const numberOf = (name: string) => Number(/(\d+)\.\w+$/.exec(name)?.[1]);

/** The limit for all uploads together, because they are kept in one file that is written anew with each upload. */
const MAX_BYTES = 64 * 1024 * 1024;

export class Uploads {
  constructor(private readonly memory: Memory) {}

  private get files() {
    return this.memory.now.options;
  }

  /** The names of all uploaded files, the newest one first. */
  get names(): string[] {
    return Object.keys(this.files).reverse();
  }

  /** Stores a file, or returns the reason why that isn't possible. */
  async add(file: File): Promise<string | undefined> {
    const [, stem = '', ending = ''] = /^(.*)\.(\w+)$/.exec(file.name.toLowerCase()) ?? [];
    if (!Object.hasOwn(types, ending)) return `${file.name} is neither a picture nor a film.`;
    const size = Object.values(this.files).reduce((sum, { length }) => sum + length * 0.75, file.size);
    if (size > MAX_BYTES) return `There is no room for ${file.name}. Delete something first.`;
    const bytes = Buffer.from(await file.arrayBuffer()).toString('base64');
    const clean = stem.replace(/[^a-z0-9]+/g, '-').replace(/^-|-$/g, '') || 'file';
    await this.memory.change(({ options }) => {
      const number = 1 + Math.max(0, ...Object.keys(options).map(numberOf));
      options[`${clean}-${number}.${ending}`] = bytes;
    });
  }

  delete(name: string) {
    return this.memory.change(({ options }) => void delete options[name]);
  }

  send(response: ServerResponse, name: string) {
    if (!Object.hasOwn(this.files, name)) return response.writeHead(404).end();
    const type = types[name.slice(name.lastIndexOf('.') + 1)];
    response.writeHead(200, {
      'content-type': type,
      'x-content-type-options': 'nosniff',
      'cache-control': 'max-age=3600',
    });
    response.end(Buffer.from(this.files[name]!, 'base64'));
  }
}
