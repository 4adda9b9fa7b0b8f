import { SiteError } from './SiteError';

// Who was let in by the key of the printed link, or starts from a home screen, has no use for it in the address any more.
// Tests of what lies above have no address.
if (globalThis.location?.hash.startsWith('#key='))
  history.replaceState(history.state, '', location.pathname + location.search);

declare global {
  /** The calls that `index.html` has sent already, by path and body. Null stands for no answer. */
  var askedAhead: Map<string, Promise<Response | null>> | undefined;
}

/** Each answer is good for one call, and only while the start goes on as foreseen: later it would be out of date. */
function takeAhead(call: string): Promise<Response | null> | undefined {
  const answer = globalThis.askedAhead?.get(call);
  if (answer) globalThis.askedAhead?.delete(call);
  else globalThis.askedAhead?.clear();
  return answer;
}

/** Asks the program that served this page. Rejects with a `SiteError` when it can't do what it is asked. */
export async function callHost(path: string, asked: unknown, options: RequestInit = {}): Promise<Response> {
  const body = JSON.stringify(asked);
  const headers = { 'content-type': 'application/json' };
  const send = () => fetch(`/api/${path}`, { ...options, method: 'POST', headers, body }).catch(() => null);
  const response = await (takeAhead(path + body) ?? send());
  if (response?.ok) return response;
  const { failure = 'hostAway', address } = (await response?.json().catch(() => null)) ?? {};
  throw new SiteError(failure, address);
}

export interface HostSettings {
  /** The shop that comes with the application; null where it is switched off. */
  demoShop: string | null;
  /** Of all its users; "demo" is its owner. */
  demoPassword: string;
  /** Base address of the four lists of ready-made designs; null where none is set and there is no demo shop. */
  templates: string | null;
  /** The site whose posts are shown as tips. */
  tips: string | null;
}

export const hostSettings = async (): Promise<HostSettings> => (await callHost('settings', {})).json();
