import { text } from '../model/fields';
import { record } from '../model/record';
import { addressKey, type Platform, type Site, site, siteKey } from '../model/site';
import { isSameSite } from '../platform/isSameSite';
import { SiteError } from '../platform/SiteError';
import { allowSiteForNow, forgetSite } from '../platform/siteAccess';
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

interface Found {
  site: Site;
  /** The address that the site's plug-in gives for the site. */
  ownUrl: string;
}

/** `login` is the "user:password@" that the site's server asks for. The host keeps it. */
const allow = (address: string, login: string) => allowSiteForNow(address.replace('://', () => `://${login}`));

async function ask(api: ApiClient, url: string, type: Platform, login = ''): Promise<Found> {
  await allow(url, login);
  const { place, body } = await api.siteDetails(site.make({ url, type }));
  // A password that was typed for https stays one for https.
  const isReadable = url.startsWith('https:') && !place.startsWith('https:');
  if (place !== url) await allow(place, isReadable ? '' : login);
  if (!Object.keys(siteDetails.fields).some((key) => key in Object(body))) throw notFromPlugin();
  const { name, description, url: ownUrl } = siteDetails.read(body);
  return { site: site.make({ name, description, url: place, type }), ownUrl };
}

/** Finds the shop's base address, where its plug-in answers. Owners paste any page's address, or one that redirects. */
async function search(app: Pick<App, 'model' | 'api'>, address: string, type: Platform, login: string): Promise<Found> {
  const { model, api } = app;
  const tried = new Set<string>();
  /** Lets the host keep the password only for the addresses of shops. */
  const forget = async (place: string) => {
    const isKnown = model.sites.some(({ url }) => addressKey(url) === addressKey(place));
    if (login && !isKnown) await forgetSite(place);
  };
  const below = async (folders: string[]) => {
    for (const folder of folders.filter((it) => !tried.has(it))) {
      tried.add(folder);
      const found = await ask(api, folder, type, login).catch(async (error) => {
        await forget(folder);
        if (error instanceof SiteError || (error instanceof UnexpectedAnswer && error.isClosed)) throw error;
      });
      if (found) return found;
    }
  };
  const foldersAfterRedirects = async () => {
    await allow(address, login);
    return foldersFrom(siteAddress(await api.finalAddress(address).finally(() => forget(address))));
  };
  const found = (await below(foldersFrom(address))) ?? (await below(await foldersAfterRedirects()));
  if (found) return found;
  throw new Error('The plug-in didn’t answer at this address. Is it switched on there, and the platform right?');
}

/** A shop that is already connected keeps its address, as long as it answers there. */
async function asKnown({ model, api }: Pick<App, 'model' | 'api'>, { site: found, ownUrl }: Found): Promise<Site> {
  const { type, url } = found;
  const keys = [url, ownUrl].map((it) => siteKey({ type, url: it }));
  const known = model.sites.find((it) => keys.includes(siteKey(it)) && isSameSite(new URL(it.url), new URL(url)));
  if (!known || known.url === url) return found;
  return ask(api, known.url, type).then(
    (again) => again.site,
    () => found,
  );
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
  const [, scheme = '', login = '', rest = ''] = /^(\w+:\/\/)([^/]*@)?(.*)/.exec(siteAddress(typed))!;
  const address = scheme + rest;
  return withProgress(app.model, 'Fetching site details..', async () => {
    try {
      return await asKnown(app, await search(app, address, type, login));
    } catch (error) {
      throw new ValidationError({ url: inWords(error, address) });
    }
  });
}
