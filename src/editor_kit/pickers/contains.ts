import { searchWords } from '../../api/searchWords';
import { htmlToPlainText } from '../../platform/htmlToPlainText';

/** Leaves out what people don't type, such as the accent in "Lámpara". */
const wordsOf = (text: string): string[] =>
  searchWords(text)
    .normalize('NFKD')
    .replace(/\p{Diacritic}/gu, '')
    .toLowerCase()
    .split(/[\s\p{Dash}\p{Ps}\p{Pe}]+/u);

/**
 * Searches a text from the site, which may contain HTML. Case, accents, spaces, hyphens and the kind of quotation marks
 * don't matter: "wish list" finds "WishList", and "e-mail" finds "Email". "gift winter" finds "Winter gifts".
 */
export function contains(html: string, text: string): boolean {
  const words = wordsOf(htmlToPlainText(html));
  const wanted = wordsOf(text);
  const joined = wanted.join('');
  // What spans several words must begin with one of them, or "tea" would find "Plate and bowl".
  const isAt = (word: string, index: number) => word.includes(joined) || words.slice(index).join('').startsWith(joined);
  return words.some(isAt) || wanted.every((start) => words.some((word) => word.startsWith(start)));
}
