import { ValidationError } from './ValidationError';

const hostName = /^localhost$|^\[.+\]$|\.(\d+|[a-z][a-z0-9-]+)$/;

function isWebAddress(address: string) {
  if (address.length > 2083 || /\s/.test(address) || !URL.canParse(address)) return false;
  const { protocol, hostname, port } = new URL(address);
  return /^(https?|ftp):$/.test(protocol) && hostName.test(hostname) && port !== '0';
}

/**
 * The address in what an owner types or pastes: without a beginning it is one by https, and of a page's address what
 * follows its folder is left out.
 */
export function siteAddress(typed: string): string {
  // The field begins with "https://", and what is pasted behind it brings its own beginning.
  const written = typed.trim().replace(/^https:\/\/(?=$|\w+:\/\/)/i, '');
  if (written === '') throw new ValidationError({ url: 'Please enter site url' });
  const address = /^(\w+:\/\/|mailto:)/i.test(written) ? written : `https://${written}`;
  if (!isWebAddress(address)) throw new ValidationError({ url: 'Please enter valid url' });
  if (!/^http/i.test(address)) throw new ValidationError({ url: 'Please should start with https or http' });
  const [, host = '', path = ''] = /^(\w+:\/\/[^/?#]+)([^?#]*)/.exec(address)!;
  // Before an "@" stands a password.
  return host.replace(/^\w+:|[^@]+$/g, (part) => part.toLowerCase()) + path.replace(/(\/[^/]*\.(php|html?))?\/*$/i, '');
}
