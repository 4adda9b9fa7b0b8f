import { htmlToPlainText } from '../../../platform/htmlToPlainText';

/** The longest of several texts that stand side by side. `ClampedText` reserves its room for each of them. */
export const longestOf = (texts: readonly (string | null)[]) =>
  htmlToPlainText(texts.reduce<string>((longest, text) => (text && text.length > longest.length ? text : longest), ''));

export const longestName = (things: readonly { name: string | null }[]) => longestOf(things.map(({ name }) => name));
