import { searchWords } from '../../api/searchWords';
import { htmlToPlainText } from '../../platform/htmlToPlainText';

const gaps = /[\s\p{Dash}]+/u;

/**
 * Searches a text from the site, which may contain HTML. Case, spaces, hyphens and the kind of quotation marks don't
 * matter: "wish list" finds "WishList", and "e-mail" finds "Email".
 */
export function contains(html: string, text: string): boolean {
  const place = searchWords(htmlToPlainText(html)).toLowerCase();
  const wanted = searchWords(text).toLowerCase();
  const joined = wanted.split(gaps).join('');
  const words = place.split(gaps);
  let rest = words.join('');
  // What spans several words must begin with one of them, or "tea" would find "Plate and bowl".
  const isAt = (word: string) => {
    const isHere = word.includes(joined) || rest.startsWith(joined);
    rest = rest.slice(word.length);
    return isHere;
  };
  return place.includes(wanted) || words.some(isAt);
}
