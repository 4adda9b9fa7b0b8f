import http, { type IncomingMessage, type OutgoingHttpHeaders } from 'node:http';
import https from 'node:https';
import { pipeline } from 'node:stream';
import type { SiteFailure } from '../src/platform/SiteError';
import { networkAddresses } from './Guard';

export class NoAnswer extends Error {
  constructor(
    readonly failure: SiteFailure,
    readonly address?: string,
  ) {
    super(failure);
  }
}

export function failureOf(error: NodeJS.ErrnoException): NoAnswer {
  const code = error.code ?? '';
  if (error instanceof NoAnswer) return error;
  if (code === 'ETIMEDOUT') return new NoAnswer('timedOut');
  if (code === 'ENOTFOUND' || code === 'EAI_AGAIN') return new NoAnswer('notFound');
  if (/CERT|SELF_SIGNED|UNABLE_TO_/.test(code)) return new NoAnswer('certificate');
  return new NoAnswer('refused');
}

/** In milliseconds. An owner often pauses for longer than Node's five seconds, and many sites keep a connection for 75. */
const MAX_IDLE = 60_000;
const keeping = { keepAlive: true, timeout: MAX_IDLE };
const newAgents = () => ({ 'http:': new http.Agent(keeping), 'https:': new https.Agent(keeping) });
let agents = newAgents();
let lastAsked = 0;
let network = '';

/** Keeps connections until one is silent, or the computer has slept or changed its network: then all would be silent. */
function agentFor({ protocol }: URL): http.Agent {
  const current = networkAddresses().join();
  if (Date.now() - lastAsked > MAX_IDLE || current !== network) agents = newAgents();
  lastAsked = Date.now();
  network = current;
  return agents[protocol as keyof typeof agents];
}

export interface Asked {
  method?: string;
  headers: OutgoingHttpHeaders;
  body?: string | Buffer | IncomingMessage;
  /**
   * Whether it does no harm when the site gets the request twice, as with each GET. Only then a connection is reused, which
   * saves several round trips: the site may close it just when the request is sent, and nobody knows whether it has taken
   * that.
   */
  isRepeatable?: boolean;
  /** How many times longer than usual the site may be silent once it is connected. */
  patience?: number;
}

/** Sends one request and gives the answer as soon as it begins, or throws `NoAnswer`. Redirects aren't followed. */
export async function askSite(
  address: URL,
  { method = 'GET', headers, body, isRepeatable = method === 'GET', patience = 1 }: Asked,
  timeout: number,
  over?: AbortSignal,
): Promise<IncomingMessage> {
  const send = (mayReuse: boolean) =>
    new Promise<IncomingMessage>((resolve, reject) => {
      let answer: IncomingMessage | undefined;
      const sent = (address.protocol === 'https:' ? https : http).request(address, {
        method,
        headers,
        timeout,
        signal: over,
        agent: mayReuse && agentFor(address),
      });
      sent.on('socket', (socket) => {
        const wait = () => socket.setTimeout(timeout * patience);
        if (socket.connecting) socket.once('connect', wait);
        else wait();
      });
      sent.on('timeout', () => (answer ?? sent).destroy(new NoAnswer('timedOut')));
      sent.on('error', (error) => {
        const isStale = sent.reusedSocket && !(error instanceof NoAnswer) && !over?.aborted;
        if (sent.reusedSocket && error instanceof NoAnswer) lastAsked = 0;
        if (isStale && !answer) resolve(send(false));
        else reject(failureOf(error));
      });
      sent.on('response', (received) => {
        answer = received;
        resolve(received);
      });
      if (typeof body === 'object' && !(body instanceof Buffer)) pipeline(body, sent, () => {});
      else sent.end(body);
    });
  return send(isRepeatable);
}
