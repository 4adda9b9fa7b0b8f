import { searchWords } from '../../api/searchWords';
import { htmlToPlainText } from '../../platform/htmlToPlainText';

/** Searches a text from the site, which may contain HTML. Case and the kind of quotation marks don't matter. */
export const contains = (html: string, text: string): boolean =>
  searchWords(htmlToPlainText(html)).toLowerCase().includes(searchWords(text).toLowerCase());
