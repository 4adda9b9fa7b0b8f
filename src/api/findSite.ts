import { text } from '../model/fields';
import { record } from '../model/record';
import { type Site, site } from '../model/site';
import { beginAddingSite } from '../platform/siteAccess';
import type { App } from './App';
import { notFromPlugin, UnexpectedAnswer } from './UnexpectedAnswer';
import { withProgress } from './withProgress';

const siteDetails = record('SiteDetails', { name: text(), description: text(), url: text(), home: text() });

/** What the address of a new site may look like, in the words that a field shows when it doesn't. */
export function siteAddressProblem(address: string): string | undefined {
  if (address === '') return 'Please enter site url';
  if (!isWebAddress(address)) return 'Please enter valid url';
  if (!address.toLowerCase().startsWith('http')) return 'Please should start with https or http';
}

const hostName = /^localhost$|^\[.+\]$|\.(\d+|[a-z][a-z0-9-]+)$/;

function isWebAddress(address: string) {
  const full = /^\w+:\/\//.test(address) ? address : `http://${address}`;
  if (address.length > 2083 || /\s|^mailto:/i.test(address) || !URL.canParse(full)) return false;
  const { protocol, hostname, port } = new URL(full);
  return /^(https?|ftp):$/.test(protocol) && hostName.test(hostname) && port !== '0';
}

/** Shops move from http to https and between names. A POST isn't led there, so the site is known by where it answers. */
function whereItAnswers(typed: string, answered: string) {
  const { origin } = new URL(answered);
  return origin === new URL(typed).origin ? typed : typed.replace(/^\w+:\/\/[^/]+/, origin);
}

/** Asks the plug-in of a new site what it is called. Nothing when it didn't answer; the owner has been told. */
export const findSite = ({ model, api }: Pick<App, 'model' | 'api'>, { url, type }: Site): Promise<Site | undefined> =>
  withProgress(model, 'Fetching site details..', async () => {
    await beginAddingSite(url);
    const { address, body } = await api.siteDetails(site.make({ url, type })).catch((error) => {
      if (!(error instanceof UnexpectedAnswer)) throw error;
      throw new Error(`The plug-in didn’t answer at this address. Is the platform right? (${error.status})`);
    });
    if (!Object.keys(siteDetails.fields).some((key) => key in Object(body))) throw notFromPlugin();
    const { name, description } = siteDetails.read(body);
    return site.make({ name, description, url: whereItAnswers(url, address), type });
  });
