import { SiteError } from './SiteError';

// Who was let in by the key of the printed link, or starts from a home screen, has no use for it in the address any more.
// Tests of what lies above have no address.
if (globalThis.location?.hash.startsWith('#key='))
  history.replaceState(history.state, '', location.pathname + location.search);

/** Asks the program that served this page. Rejects with a `SiteError` when it can't do what it is asked. */
export async function callHost(path: string, body?: unknown, options: RequestInit = {}): Promise<Response> {
  const response = await fetch(`/api/${path}`, {
    ...options,
    method: body === undefined ? 'GET' : 'POST',
    headers: { 'content-type': 'application/json' },
    body: body === undefined ? undefined : JSON.stringify(body),
  }).catch(() => null);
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

export const hostSettings = async (): Promise<HostSettings> => (await callHost('settings')).json();
