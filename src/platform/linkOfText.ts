import { canOpenLink } from './canOpenLink';
import { phoneNumberOf } from './phoneNumberOf';
import { webAddressOf } from './webAddressOf';

const mailAddress = /^[^/\s]+@[^/\s]*\.[^/\s]+$/;
/** Links into other apps, such as maps. */
const otherApp = /^(\w+:\/\/|geo:)/i;

/** Turns a mail address, a phone number or a web address, as people write them, into a link. */
export function linkOfText(typed: string): string | undefined {
  const text = typed.trim();
  const phone = phoneNumberOf(text);
  if (phone) return `tel:${phone}`;
  if (canOpenLink(text) || otherApp.test(text)) return text;
  return mailAddress.test(text) ? `mailto:${text}` : webAddressOf(text);
}
