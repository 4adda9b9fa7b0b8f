import http, { type IncomingMessage, type OutgoingHttpHeaders } from 'node:http';
import https from 'node:https';
import { pipeline } from 'node:stream';
import { failureOf, NoAnswer } from '../relay';

export interface Asked {
  method?: string;
  headers: OutgoingHttpHeaders;
  body?: Buffer | IncomingMessage;
}

/** How many times longer than usual a connected site may be silent: a large picture keeps it busy for long. */
const timeoutFactor = (method?: string) => (method === 'POST' ? 15 : 3);

/** Sends one request and gives the answer as soon as it begins, or throws `NoAnswer`. Redirects aren't followed. */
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
        // Connections are reused: a page may need a hundred files, and each new connection costs several round trips.
        ...(!mayReuse && { agent: false }),
      });
      sent.on('socket', (socket) => {
        const wait = () => socket.setTimeout(timeout * timeoutFactor(asked.method));
        if (socket.connecting) socket.once('connect', wait);
        else wait();
      });
      sent.on('timeout', () => sent.destroy(new NoAnswer('timedOut')));
      sent.on('error', (error) => {
        // The site may have closed a reused connection just when the request was sent, so it is sent once more.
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
