import type { IncomingMessage, ServerResponse } from 'node:http';

const files = import.meta.glob<string>('./generated/*', { query: '?inline', import: 'default', eager: true });

/** The shop's films as data URLs, by file name. */
const films = new Map(Object.entries(files).map(([path, data]) => [path.slice('./generated/'.length), data]));

export const filmNames = [...films.keys()];

/** Sends the requested part of a film. iPhones play no film from a server that can only send it whole. */
export function sendFilm({ headers }: IncomingMessage, response: ServerResponse, name: string) {
  const [type = '', bytes] = films.get(name)?.split(';base64,') ?? [];
  if (!bytes) return response.writeHead(404).end();
  const film = Buffer.from(bytes, 'base64');
  const [range, from = 0, to] = /^bytes=(\d+)-(\d*)$/.exec(headers.range ?? '') ?? [];
  const part = film.subarray(Number(from), to ? Number(to) + 1 : undefined);
  response.writeHead(range ? 206 : 200, {
    'content-type': type.slice('data:'.length),
    'content-length': part.length,
    'accept-ranges': 'bytes',
    'cache-control': 'max-age=3600',
    ...(range && { 'content-range': `bytes ${from}-${Number(from) + part.length - 1}/${film.length}` }),
  });
  response.end(part);
}
