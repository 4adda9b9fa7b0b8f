import type { IncomingMessage, OutgoingHttpHeaders, ServerResponse } from 'node:http';
import { promisify } from 'node:util';
import { gzip } from 'node:zlib';

/** Less fits into one packet as it is. */
const MIN_BYTES = 1400;
const compressible = /text|json|xml|javascript/;

/**
 * Answers with all of a body, compressed where that pays. No secret is guessed from its size: who could measure that here
 * reads the text itself, since the connection isn't encrypted, and no other page gets an answer.
 */
export async function sendBody(
  { headers: asked }: IncomingMessage,
  response: ServerResponse,
  headers: OutgoingHttpHeaders,
  body: Uint8Array,
  /** Of what the body holds, where its own type doesn't say that. */
  type = String(headers['content-type']),
) {
  const pays = body.length > MIN_BYTES && compressible.test(type);
  const isPacked = pays && /\bgzip\b/.test(String(asked['accept-encoding']));
  const sent = isPacked ? await promisify(gzip)(body) : body;
  response.writeHead(200, { ...headers, vary: 'accept-encoding', ...(isPacked && { 'content-encoding': 'gzip' }) });
  response.end(sent);
}
