const schemes = /^(https?|mailto|tel|sms|whatsapp|tg):/i;

/** A link that may leave the application: with a scheme that is known to be harmless. */
export const canOpenLink = (address: string) => schemes.test(address.trim());

/** Opens it outside the application, which the opened page can't reach. False: the link is none that may be opened. */
export function openLink(address: string): boolean {
  if (!canOpenLink(address)) return false;
  const link = document.createElement('a');
  link.href = address.trim();
  link.rel = 'noopener noreferrer';
  if (/^https?:/i.test(link.href)) link.target = '_blank';
  link.click();
  return true;
}
