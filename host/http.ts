import type { IncomingMessage, ServerResponse } from 'node:http';
import { pipeline, type Readable } from 'node:stream';
import { constants, createGunzip } from 'node:zlib';

export type Handler = (request: IncomingMessage, response: ServerResponse) => unknown;

/** Thrown anywhere in the handling of a request, it answers with this status. */
export class HttpError extends Error {
  constructor(
    readonly status: number,
    readonly answer: object = {},
  ) {
    super(`refused with ${status}`);
  }
}

export function sendJson(response: ServerResponse, value: unknown, status = 200) {
  response.writeHead(status, { 'content-type': 'application/json; charset=utf-8', 'cache-control': 'no-store' });
  response.end(JSON.stringify(value));
}

/** Reads a whole request or answer. Throws `tooLarge` when it has more than `limit` bytes. */
export async function readAll(stream: AsyncIterable<Buffer>, limit: number, tooLarge: Error): Promise<Buffer> {
  const chunks: Buffer[] = [];
  let size = 0;
  for await (const chunk of stream) {
    size += chunk.length;
    if (size > limit) throw tooLarge;
    chunks.push(chunk);
  }
  return Buffer.concat(chunks);
}

/** An answer that comes from a site or from a cache. */
export type SiteAnswer = Readable & Pick<IncomingMessage, 'statusCode' | 'headers'>;

/** The address to which a site's answer leads on. */
export function redirectOf({ statusCode = 0, headers: { location } }: SiteAnswer, address: URL): URL | undefined {
  const redirects = [301, 302, 303, 307, 308].includes(statusCode) && location;
  return redirects && URL.canParse(redirects, address.href) ? new URL(redirects, address) : undefined;
}

export const isPacked = ({ headers }: SiteAnswer) => /gzip/i.test(headers['content-encoding'] ?? '');

/** The unpacked body of a site's answer. When a compressed one breaks off, gives what has come, as browsers do. */
export const unpacked = (answer: SiteAnswer): Readable =>
  isPacked(answer) ? pipeline(answer, createGunzip({ finishFlush: constants.Z_SYNC_FLUSH }), () => {}) : answer;
