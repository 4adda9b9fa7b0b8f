import type { AppSettings } from './appSettings';

const profiles = {
  facebook: 'https://www.facebook.com/',
  instagram: 'https://www.instagram.com/',
  linkedIn: 'https://www.linkedin.com/company/',
  twitter: 'https://twitter.com/',
} as const;
const chat = 'https://wa.me/';

/** Lets the previews of ready-made designs show links: those of a shop that is called like its site. */
export function fillDefaultSocialLinks(
  { socialLink, whatsapp, email }: Pick<AppSettings, 'socialLink' | 'whatsapp' | 'email'>,
  siteUrl: string,
) {
  const networks = Object.keys(profiles) as (keyof typeof profiles)[];
  if (socialLink.whatsapp || networks.some((network) => socialLink[network])) return;
  const host = URL.canParse(siteUrl) ? new URL(siteUrl).hostname : '';
  const [name, topLevel] = host.split('.').slice(-2);
  // A host without a dot, or a bare number of the network, names no shop.
  if (!topLevel || /^\d+$/.test(topLevel)) return;
  for (const network of networks) socialLink[network] = profiles[network] + name;
  socialLink.whatsapp = chat + whatsapp;
  socialLink.bottomText = email ?? siteUrl;
}
