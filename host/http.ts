import type { IncomingMessage, ServerResponse } from 'node:http';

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
