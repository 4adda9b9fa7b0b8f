/** The host's name without "www". */
export const hostOf = ({ host }: URL): string => host.replace(/^www\./, '');

/** Ignores "www" and the scheme, since sites move between http and https, and gain or lose their "www". */
export const isSameSite = (one: URL, other: URL): boolean => hostOf(one) === hostOf(other);
