import type { IncomingMessage, OutgoingHttpHeaders, ServerResponse } from 'node:http';
import { promisify } from 'node:util';
import { gzip } from 'node:zlib';

/** Smaller bodies fit into one network packet without compression. */
const MIN_BYTES = 1400;
const compressible = /text|json|xml|javascript/;

/**
 * Compresses the body where that pays. Its size gives no secret away: without https, whoever can measure it can read
 * the body, too.
 */
export async function sendBody(
  { headers: asked }: IncomingMessage,
  response: ServerResponse,
  headers: OutgoingHttpHeaders,
  body: Uint8Array,
  /** The media type of the content, where the `content-type` header doesn't tell it. */
  type = String(headers['content-type']),
) {
  const pays = body.length > MIN_BYTES && compressible.test(type);
  const isPacked = pays && /\bgzip\b/.test(String(asked['accept-encoding']));
  const sent = isPacked ? await promisify(gzip)(body) : body;
  response.writeHead(200, { ...headers, vary: 'accept-encoding', ...(isPacked && { 'content-encoding': 'gzip' }) });
  response.end(sent);
}
