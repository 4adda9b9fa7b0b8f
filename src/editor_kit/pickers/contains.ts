import { searchWords } from '../../api/searchWords';
import { htmlToPlainText } from '../../platform/htmlToPlainText';

/** Whether a text of the site, which may hold HTML, has in it what was searched for. */
export const contains = (html: string, text: string): boolean =>
  searchWords(htmlToPlainText(html)).toLowerCase().includes(searchWords(text).toLowerCase());
