import { callHost } from './host';

/** The host talks to no site that it wasn't told of, and keeps the sessions that the page never sees. */
const tell = async (path: string, body: unknown) => void (await callHost(path, body));

/** Lets requests through to a site whose address the owner has just typed; holds until the host stops. */
export const beginAddingSite = (address: string) => tell('sites/add', { address });

/** Adds to the sites that the host lets requests through to. Those of the shared list are among them. */
export const connectSites = (addresses: string[]) => tell('sites/connect', { addresses });

/** The host's revision, which grows with each save. To be asked before a document is loaded. */
export const currentRevision = async (): Promise<number> => (await callHost('saves', {})).json();

/** Ends the site's session too. */
export const forgetSite = (address: string) => tell('sites/forget', { address });

/** A site as its owner knows it. The host tells them apart by these two; the rest is for the page. */
export interface ListedSite {
  type: string;
  url: string;
}

export interface ListChange {
  add?: ListedSite[];
  remove?: ListedSite[];
}

/** Changes the list of sites that all windows and devices share, and gives it. Null where there never was any site. */
export const sharedSites = async (change: ListChange = {}): Promise<ListedSite[] | null> =>
  (await callHost('sites/list', change)).json();

export const endSession = (address: string) => tell('sessions/end', { address });

export const endAllSessions = () => tell('sessions/end', {});
