import { htmlToPlainText } from '../../../platform/htmlToPlainText';

/** Of what stands side by side, for `ClampedText`. */
export const longestOf = (texts: readonly (string | null)[]) =>
  htmlToPlainText(texts.reduce<string>((longest, text) => (text && text.length > longest.length ? text : longest), ''));
