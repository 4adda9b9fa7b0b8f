import { readPreference, writePreference } from './preferences';
import { SiteError } from './SiteError';

const KEY = 'accessKey';

/** The link that the host prints for other devices carries the access key behind `#`, where no server log sees it. */
function accessKey(): string | null {
  const given = /^#key=(.+)$/.exec(location.hash)?.[1];
  // Where the browser doesn't keep it, the address does.
  if (given && writePreference(KEY, given)) {
    history.replaceState(history.state, '', location.pathname + location.search);
  }
  return readPreference(KEY);
}

/** Asks the program that served this page. Rejects with a `SiteError` when it can't do what it is asked. */
export async function callHost(path: string, body?: unknown): Promise<Response> {
  const key = accessKey();
  const response = await fetch(`/api/${path}`, {
    method: body === undefined ? 'GET' : 'POST',
    headers: { 'content-type': 'application/json', ...(key && { 'x-access-key': key }) },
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
