import { htmlToPlainText } from '../../../platform/htmlToPlainText';

/** The longest text among those of things that stand side by side, for `ClampedText`. */
export const longestOf = (texts: readonly (string | null)[]) =>
  htmlToPlainText(texts.reduce<string>((longest, text) => (text && text.length > longest.length ? text : longest), ''));

export const longestName = (things: readonly { name: string | null }[]) => longestOf(things.map(({ name }) => name));
