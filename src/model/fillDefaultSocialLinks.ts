import type { AppSettings } from './appSettings';

/** The beginnings of the addresses of shops' pages in social networks. */
export const profiles = {
  facebook: 'https://www.facebook.com/',
  instagram: 'https://www.instagram.com/',
  linkedIn: 'https://www.linkedin.com/company/',
  twitter: 'https://twitter.com/',
} as const;
const chat = 'https://wa.me/';

/**
 * Gives the previews of ready-made designs invented social links, named after the site. Links that the owner has set
 * stay.
 */
export function fillDefaultSocialLinks(
  { socialLink, whatsapp, email }: Pick<AppSettings, 'socialLink' | 'whatsapp' | 'email'>,
  siteUrl: string,
) {
  const networks = Object.keys(profiles) as (keyof typeof profiles)[];
  if (socialLink.whatsapp || networks.some((network) => socialLink[network])) return;
  const host = URL.canParse(siteUrl) ? new URL(siteUrl).hostname : '';
  const [name, topLevel] = host.split('.').slice(-2);
  // "localhost" and IP addresses contain no shop's name.
  if (!topLevel || /^\d+$/.test(topLevel)) return;
  for (const network of networks) socialLink[network] = profiles[network] + name;
  socialLink.whatsapp = chat + whatsapp;
  socialLink.bottomText = email ?? siteUrl;
}
