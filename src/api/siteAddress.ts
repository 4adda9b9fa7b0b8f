import { webAddressOf } from '../platform/webAddressOf';
import { ValidationError } from './ValidationError';

/** The site's address in what an owner types or pastes, without a page's file name and query. Adds "https://". */
export function siteAddress(typed: string): string {
  // The field already contains "https://", and a pasted address brings its own.
  const written = typed.trim().replace(/^https:\/\/(?=$|\w+:\/\/)/i, '');
  if (written === '') throw new ValidationError({ url: 'Please enter site url' });
  const address = webAddressOf(written);
  if (!address) throw new ValidationError({ url: 'Please enter valid url' });
  if (!/^http/i.test(address)) throw new ValidationError({ url: 'Please should start with https or http' });
  const [, host = '', path = ''] = /^(\w+:\/\/[^/?#]+)([^?#]*)/.exec(address)!;
  // Only the scheme and the host's name become lower case: a password may stand before an "@".
  return host.replace(/^\w+:|[^@]+$/g, (part) => part.toLowerCase()) + path.replace(/(\/[^/]*\.(php|html?))?\/*$/i, '');
}
