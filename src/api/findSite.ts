import { text } from '../model/fields';
import { record } from '../model/record';
import { type Platform, type Site, site, siteKey } from '../model/site';
import { SiteError } from '../platform/SiteError';
import { allowSiteForNow } from '../platform/siteAccess';
import type { ApiClient } from './ApiClient';
import type { App } from './App';
import { siteAddress } from './siteAddress';
import { notFromPlugin, UnexpectedAnswer } from './UnexpectedAnswer';
import { ValidationError } from './ValidationError';
import { problemText, withProgress } from './withProgress';

const siteDetails = record('SiteDetails', { name: text(), description: text(), url: text(), home: text() });

/** The address itself and all folders around it, from the inside out. */
function foldersFrom(address: string): string[] {
  const isShop = /^\w+:\/\/[^/]+$/.test(address);
  return isShop ? [address] : [address, ...foldersFrom(address.replace(/\/+[^/]*$/, ''))];
}

async function ask(api: ApiClient, url: string, type: Platform, login?: string): Promise<Site> {
  await allowSiteForNow(url);
  const { place, body } = await api.siteDetails(site.make({ url, type }), login);
  if (!Object.keys(siteDetails.fields).some((key) => key in Object(body))) throw notFromPlugin();
  await allowSiteForNow(place, login);
  const { name, description } = siteDetails.read(body);
  return site.make({ name, description, url: place, type });
}

/** Finds the shop's base address, where its plug-in answers. Owners paste any page's address, or one that redirects. */
async function search(api: ApiClient, address: string, type: Platform, login?: string): Promise<Site> {
  const tried = new Set<string>();
  const below = async (folders: string[]) => {
    for (const folder of folders.filter((it) => !tried.has(it))) {
      tried.add(folder);
      const found = await ask(api, folder, type, login).catch((error) => {
        if (error instanceof SiteError || (error instanceof UnexpectedAnswer && error.isClosed)) throw error;
      });
      if (found) return found;
    }
  };
  const foldersAfterRedirects = async () => {
    await allowSiteForNow(address);
    return foldersFrom(siteAddress(await api.finalAddress(address, login)));
  };
  const found = (await below(foldersFrom(address))) ?? (await below(await foldersAfterRedirects()));
  if (found) return found;
  throw new Error('The plug-in didn’t answer at this address. Is it switched on there, and the platform right?');
}

/** A shop that is already connected keeps its address, as long as it answers there. */
async function asKnown({ model, api }: Pick<App, 'model' | 'api'>, found: Site): Promise<Site> {
  const known = model.sites.find((it) => siteKey(it) === siteKey(found));
  if (!known || known.url === found.url) return found;
  return ask(api, known.url, found.type!).catch(() => found);
}

function inWords(error: unknown, address: string): string {
  const words = problemText(error);
  if (!(error instanceof SiteError)) return words;
  // The owner must type a foreign site's address themselves, since their password will go there.
  if (error.address)
    return `This address leads to ${siteAddress(error.address)}. Is that your shop? Then type it here.`;
  const isHidden = /^(refused|timedOut)$/.test(error.failure) && address.startsWith('https:');
  return isHidden ? `${words} If it has no https yet, type ${address.replace('https:', 'http:')}` : words;
}

/** Finds the site at the address that an owner has typed, and its name. Rejects with a `ValidationError`. */
export async function findSite(
  app: Pick<App, 'model' | 'api'>,
  typed: string,
  type: Platform,
): Promise<Site | undefined> {
  const login = siteAddress(typed);
  // Some servers need a name and a password, as in "https://user:password@shop.example".
  const address = login.replace(/^(\w+:\/\/)[^/?#]*@/, '$1');
  return withProgress(app.model, 'Fetching site details..', async () => {
    try {
      return await asKnown(app, await search(app.api, address, type, login === address ? undefined : login));
    } catch (error) {
      throw new ValidationError({ url: inWords(error, address) });
    }
  });
}
