import { SiteError } from './SiteError';

// Removes the access key from the address: a cookie holds it now. Some tests have no `location`.
if (globalThis.location?.hash.startsWith('#key='))
  history.replaceState(history.state, '', location.pathname + location.search);

declare global {
  /** Requests that `index.html` has sent already, by path and body. They resolve with null if no answer came. */
  var prefetched: Map<string, Promise<Response | null>> | undefined;
  /** From `index.html`, too: lets a reload load the scripts that failed. */
  var refetchScripts: () => Promise<unknown>;
}

/** Each answer serves one call. The first call that `index.html` didn't foresee drops the rest, which may be old. */
function takePrefetched(call: string): Promise<Response | null> | undefined {
  const answer = globalThis.prefetched?.get(call);
  if (answer) globalThis.prefetched?.delete(call);
  else globalThis.prefetched?.clear();
  return answer;
}

/** Sends a request to the host that served this page. Rejects with a `SiteError` if it fails. */
export async function callHost(path: string, asked: unknown, options: RequestInit = {}): Promise<Response> {
  const body = JSON.stringify(asked);
  const headers = { 'content-type': 'application/json' };
  const send = () => fetch(`/api/${path}`, { ...options, method: 'POST', headers, body }).catch(() => null);
  const response = await (takePrefetched(path + body) ?? send());
  if (response?.ok) return response;
  const { failure = 'hostAway', address } = (await response?.json().catch(() => null)) ?? {};
  throw new SiteError(failure, address);
}

export interface HostSettings {
  /** Address of the demo shop; null if it is switched off. */
  demoShop: string | null;
  /** The password of all users of the demo shop. */
  demoPassword: string;
  /** Base address of the lists of ready-made designs; null if none is set and the demo shop is switched off. */
  templates: string | null;
  /** Base address of the site whose posts are shown as tips. */
  tips: string | null;
}

export const hostSettings = async (): Promise<HostSettings> => (await callHost('settings', {})).json();
