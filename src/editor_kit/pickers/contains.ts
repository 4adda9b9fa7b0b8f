import { htmlToPlainText } from '../../platform/htmlToPlainText';

/** Whether a text of the site, which may hold HTML, has in it what was searched for. */
export const contains = (html: string, text: string): boolean =>
  htmlToPlainText(html).toLowerCase().includes(text.trim().toLowerCase());
