import { canOpenLink } from './canOpenLink';

/** In a window of its own, which knows nothing of this one. What isn't a link, or one that could do harm, does nothing. */
export function openLink(address: string) {
  if (canOpenLink(address)) window.open(address.trim(), '_blank', 'noopener,noreferrer');
}
