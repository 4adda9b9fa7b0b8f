/** Created on first use, because this takes browsers longer than splitting a whole text. */
let segmenter: Intl.Segmenter | undefined;

function lettersOf(word: string): string[] {
  segmenter ??= new Intl.Segmenter(undefined, { granularity: 'grapheme' });
  return Array.from(segmenter.segment(word), ({ segment }) => segment);
}

/** In these scripts, letters change their shape beside others, so words must not be split. */
const joined = /\p{Script=Arabic}|\p{Script=Syriac}|\p{Script=Mongolian}/u;

/** Splits a text into letters as a reader sees them: a flag that consists of two characters is one letter. */
export const lettersIn = (text: string): string[] =>
  (text.match(/\s+|\S+/g) ?? []).flatMap((word) => (joined.test(word) ? word : lettersOf(word)));
