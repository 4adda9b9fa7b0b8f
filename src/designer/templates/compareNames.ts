import { searchWords } from '../../api/searchWords';
import { htmlToPlainText } from '../../platform/htmlToPlainText';

/** A name for comparisons, without HTML, quotation marks and capitals. */
export const comparable = (name: string) => searchWords(htmlToPlainText(name)).toLowerCase();

export const isSame = (one: string, other: string) => one !== '' && one === other;

/** Gives the same for the singular and the plural of a word: "dress" for "Dresses", "accessori" for "Accessory". */
const withoutPlural = (word: string) =>
  word
    .replace(/(?<=..)(?<!s)s$/, '')
    .replace(/e$/, '')
    .replace(/y$/, 'i');

const wordsOf = (name: string): string[] => (name.match(/[\p{L}\p{N}]+/gu) ?? []).map(withoutPlural);

/** Whether one name contains all words of the other, as "Gift sets" does with "Gifts". */
export function isRelated(one: string, other: string): boolean {
  const [fewer, more] = [wordsOf(one), wordsOf(other)].sort((a, b) => a.length - b.length);
  return fewer!.length > 0 && fewer!.every((word) => more!.includes(word));
}
