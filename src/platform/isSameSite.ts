const withoutWww = ({ host }: URL) => host.replace(/^www\./, '');

/** Sites move between http and https, and gain or lose their "www". */
export const isSameSite = (one: URL, other: URL): boolean => withoutWww(one) === withoutWww(other);
