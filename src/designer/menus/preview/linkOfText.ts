import { canOpenLink } from '../../../platform/canOpenLink';

const phoneNumber = /^\+?[\d\s()./-]{5,}$/;

/** Where the line at the end of a menu leads: it may hold a mail address, a phone number or a link. */
export function linkOfText(text: string): string {
  if (canOpenLink(text)) return text;
  if (text.includes('@') && text.includes('.')) return `mailto:${text.trim()}`;
  if (phoneNumber.test(text.trim())) return `tel:${text.replace(/[^+\d]/g, '')}`;
  return text;
}
