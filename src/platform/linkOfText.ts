import { canOpenLink } from './canOpenLink';
import { completeAddress } from './webAddressOf';

const mailAddress = /^[^/]+@.*\./;
const phoneNumber = /^\+?[\d\s()./-]{5,}$/;

/** Turns a mail address, a phone number or a web address, as people write them, into a link. */
export function linkOfText(typed: string): string {
  const text = typed.trim();
  if (canOpenLink(text)) return text;
  if (mailAddress.test(text)) return `mailto:${text}`;
  if (phoneNumber.test(text)) return `tel:${text.replace(/[^+\d]/g, '')}`;
  return completeAddress(text);
}
