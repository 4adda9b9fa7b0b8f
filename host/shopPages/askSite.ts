import http, { type IncomingMessage, type OutgoingHttpHeaders } from 'node:http';
import https from 'node:https';
import { pipeline } from 'node:stream';
import { failureOf, NoAnswer } from '../relay';

export interface Asked {
  method?: string;
  headers: OutgoingHttpHeaders;
  /** What is still coming is sent on as it comes. */
  body?: Buffer | IncomingMessage;
}

/** How many times the allowed silence a connected site may take for its answer: it works long on a large picture. */
const patienceFor = (method?: string) => (method === 'POST' ? 15 : 3);

/** Sends one request and gives the beginning of the answer, or throws `NoAnswer`. Redirects are answers, too. */
export async function askSite(
  address: URL,
  asked: Asked,
  timeout: number,
  over: AbortSignal,
): Promise<IncomingMessage> {
  const send = (mayReuse: boolean) =>
    new Promise<IncomingMessage>((resolve, reject) => {
      let answered = false;
      const sent = (address.protocol === 'https:' ? https : http).request(address, {
        method: asked.method,
        headers: asked.headers,
        timeout,
        signal: over,
        // A page asks for a hundred files, and each new connection costs several ways to the site and back.
        ...(!mayReuse && { agent: false }),
      });
      sent.on('socket', (socket) => {
        const wait = () => socket.setTimeout(timeout * patienceFor(asked.method));
        if (socket.connecting) socket.once('connect', wait);
        else wait();
      });
      sent.on('timeout', () => sent.destroy(new NoAnswer('timedOut')));
      sent.on('error', (error) => {
        // The site may have closed a kept connection at the same moment.
        const isStale = sent.reusedSocket && !(error instanceof NoAnswer) && !over.aborted;
        if (isStale && !answered) resolve(send(false));
        else reject(failureOf(error));
      });
      sent.on('response', (answer) => {
        answered = true;
        resolve(answer);
      });
      if (asked.body instanceof Buffer || !asked.body) sent.end(asked.body);
      else pipeline(asked.body, sent, () => {});
    });
  return send(asked.body === undefined);
}
