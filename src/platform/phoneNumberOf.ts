import { asciiDigits } from './asciiDigits';

const label = /^(tel|telephone|telefon|phone|fon|call|mobile|mobil|cell)\b[.:\s]*/i;
const written = /^\(?\+?[\d\s()./\p{Dash}]+$/u;

/** The digits of a phone number as people write it, with "+" before a country code. Undefined for other texts. */
export function phoneNumberOf(typed: string): string | undefined {
  // Contacts copied from a phone can have marks that tell the direction of writing.
  const text = asciiDigits(typed)
    .replace(/\p{Bidi_Control}/gu, '')
    .trim()
    .replace(label, '');
  if (!written.test(text)) return undefined;
  const number = text.replace(/^([\s(]*)\+?00/, '$1+');
  // The 0 in "+49 (0)30" is dialled only without the country code.
  const digits = (number.includes('+') ? number.replace('(0)', '') : number).replace(/[^+\d]/g, '');
  // Emergency numbers have three digits, and years four.
  return /^\+?\d{5,15}$|^\d{3}$/.test(digits) ? digits : undefined;
}
