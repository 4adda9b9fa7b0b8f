import { canOpenLink } from '../../../platform/canOpenLink';

const phoneNumber = /^\+?[\d\s()./-]{5,}$/;

/** Turns the text at the end of a menu into a link. It may be a mail address, a phone number or a web address. */
export function linkOfText(text: string): string {
  if (canOpenLink(text)) return text;
  if (text.includes('@') && text.includes('.')) return `mailto:${text.trim()}`;
  if (phoneNumber.test(text.trim())) return `tel:${text.replace(/[^+\d]/g, '')}`;
  return text;
}
