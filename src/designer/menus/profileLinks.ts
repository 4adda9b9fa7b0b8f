import { phoneNumberOf } from '../../platform/phoneNumberOf';
import { webAddressOf } from '../../platform/webAddressOf';

/** Completes a name such as "@harbour" to the address of a profile, and adds "https://" to an address. */
export function profileLink(typed: string, profiles: string): string | undefined {
  const [, name] = /^@?((?!www\.)[\w.-]+)$/i.exec(typed.trim()) ?? [];
  return name ? profiles + name : webAddressOf(typed);
}

const chats = /^(https?:\/\/)?wa\.me\//i;

/** Completes a phone number with a country code, and perhaps a message after "?", to the address of a chat. */
export function chatLink(typed: string): string | undefined {
  const text = typed.trim();
  const [, written = '', message = ''] = /^([^?]*)(.*)$/s.exec(text.replace(chats, '')) ?? [];
  const number = phoneNumberOf(written);
  if (!number) return webAddressOf(text);
  // Without "+", a number that isn't part of a link has a country code only if it is long.
  const hasCountryCode = (chats.test(text) ? /^[+1-9]/ : /^\+|^[1-9]\d{10}/).test(number);
  return hasCountryCode ? `https://wa.me/${number.replace('+', '')}${message.replaceAll(' ', '%20')}` : undefined;
}
