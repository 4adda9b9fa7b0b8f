import { callHost } from './host';
import { windowId } from './openWindows';

const tell = async (path: string, body: unknown) => void (await callHost(path, body));

/**
 * Lets the host send requests to a site that the owner is adding. The permission ends when the host stops. `login` is the
 * one that the site's server has taken, as in `SiteRequest`.
 */
export const allowSiteForNow = (address: string, login?: string) => tell('sites/add', { address, login });

/** Lets the host send requests to these sites for good. Sites in the shared list are allowed already. */
export const connectSites = (addresses: string[]) => tell('sites/connect', { addresses });

/**
 * The host's revision, which grows with each save. Ask for it before loading a document, to notice later saves. It comes
 * once no other window saves the document any more, and without a document once nothing is saved any more.
 */
export const currentRevision = async (document?: string): Promise<number> =>
  (await callHost('saves', document ? { window: windowId, document } : {})).json();

/** Stops requests to the site, and ends its session. */
export const forgetSite = (address: string) => tell('sites/forget', { address });

/** A site in the owner's list. The host tells sites apart by these two fields; all others are for the page only. */
export interface ListedSite {
  type: string;
  url: string;
  movedFrom?: FormerPlace;
}

/** Where a site was before it moved. */
export interface FormerPlace {
  /** The site's `siteKey` there. */
  key: string;
  /** The address there, if the site has replaced it in its design, too. */
  replaced?: string;
}

export interface ListChange {
  add?: ListedSite[];
  remove?: ListedSite[];
}

/** Changes the list of sites that all windows and devices share, and gives it. Null if there never was a site. */
export const sharedSites = async (change: ListChange = {}): Promise<ListedSite[] | null> =>
  (await callHost('sites/list', change)).json();

export const endSession = (address: string) => tell('sessions/end', { address });

export const endAllSessions = () => tell('sessions/end', {});
