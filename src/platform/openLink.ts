import { canOpenLink } from './canOpenLink';

/** Opens a link in a new window that can't reach this one. Ignores texts that aren't links, and harmful links. */
export function openLink(address: string) {
  if (canOpenLink(address)) window.open(address.trim(), '_blank', 'noopener,noreferrer');
}
